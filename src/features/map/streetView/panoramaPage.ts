import type { Coordinate } from '@/core/geometry';
import { withQuery } from '@/core/http';
import { settings } from '@/core/settings';
import { isObject, parseJson } from '@/core/text';
import type { Colors } from '@/core/theme/palette';

const SEARCH_RADIUS = 200;
const NO_PANORAMA = 'noStreetView';

/** Writes a text as a JavaScript literal that cannot end the script around it. */
const literal = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c');

/**
 * The page that shows the panorama nearest to a point, looking towards the point. Returns `undefined` unless both
 * coordinates are finite numbers, because they come from the service and are written into a script.
 */
export function panoramaPage(point: Partial<Coordinate>, colors: Pick<Colors, 'background' | 'text'>) {
  const { latitude, longitude } = point;
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return undefined;

  const api = withQuery(`${settings.mapPlatformUrl}/maps/api/js`, {
    key: settings.giOS,
    callback: 'initialize',
    v: 'weekly',
    libraries: 'geometry',
  });

  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
  html, body { height: 100%; margin: 0; }
  #map { display: none; }
  #panorama { height: 100%; text-align: center; background: ${colors.background}; color: ${colors.text}; }
</style>
</head>
<body>
<div id="map"></div>
<div id="panorama"></div>
<script>
  function post(type) { window.ReactNativeWebView.postMessage(JSON.stringify({ type: type })); }
  function handleEvent() { post('success'); }
  window.addEventListener('message', handleEvent);
  document.addEventListener('message', handleEvent);

  function initialize() {
    try {
      var maps = google.maps;
      var point = { lat: ${latitude}, lng: ${longitude} };
      var map = new maps.Map(document.getElementById('map'), { center: point, zoom: 14 });
      new maps.StreetViewService().getPanorama({ location: point, radius: ${SEARCH_RADIUS} }, function (data, status) {
        if (status === 'ZERO_RESULTS') return post('${NO_PANORAMA}');
        if (status !== 'OK' || !data || !data.location) return;

        var position = data.location.latLng;
        var panorama = new maps.StreetViewPanorama(document.getElementById('panorama'), {
          position: position,
          pov: { heading: maps.geometry.spherical.computeHeading(position, point), pitch: 15 },
          linksControl: false,
          panControl: false,
          addressControl: false,
          enableCloseButton: false,
          zoomControl: false
        });
        new maps.Marker({ position: point, map: panorama, icon: ${literal(`${settings.imagesUrl}/img/gm_marker_2.webp`)} });
        map.setStreetView(panorama);
      });
    } catch (ignored) {}
  }
</script>
<script src="${api}" defer></script>
</body>
</html>`;
}

export function saysNoPanorama(message: string): boolean {
  const content = parseJson(message);
  return isObject(content) && content.type === NO_PANORAMA;
}

/** The viewer may open only the map platform's own pages, which the panorama links to. */
export const isMapSitePage = (url: string) => url.startsWith(`${settings.mapSiteUrl}/maps`);
