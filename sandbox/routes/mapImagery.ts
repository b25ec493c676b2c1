/*
 * Plays the map services that the app loads: aerial tiles, the map platform's script and the
 * look-up of the nearest panorama. The script runs in the page and calls the look-up at the
 * address written into it. It keeps the picture from that answer for the panorama, so a page has
 * to wait for `getPanorama` to answer before it creates a `StreetViewPanorama`.
 */
import { sandboxKeys } from '../appSettings';
import { isFarmland, parcelAt } from '../data/cadastre';
import { Level, placeAt } from '../geography';
import { drawAerialTile } from '../media/aerial';
import { photoUrl } from '../media/pictureUrls';
import { fileResponse, svgResponse } from '../media/responses';
import { get, refuse } from '../server';

/** As much of the map platform's script as a page needs to show one panorama. */
const platformScript = (lookUpUrl: string, callback: string) => `(function () {
  var picture;
  function Nothing() {}
  Nothing.prototype.setStreetView = function () {};
  window.google = { maps: {
    Map: Nothing,
    Marker: Nothing,
    geometry: { spherical: { computeHeading: function (from, to) {
      return (Math.atan2(to.lng - from.lng, to.lat - from.lat) * 180) / Math.PI;
    } } },
    StreetViewService: function () {
      this.getPanorama = function (request, answer) {
        fetch(${JSON.stringify(lookUpUrl)} + '?lat=' + request.location.lat + '&lng=' + request.location.lng)
          .then(function (response) { return response.json(); })
          .then(function (found) { picture = found.picture; answer({ location: { latLng: found.location } }, found.status); });
      };
    },
    StreetViewPanorama: function (container, options) {
      var image = container.appendChild(new Image());
      image.alt = 'Panorama, heading ' + Math.round(options.pov.heading);
      image.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: cover';
      image.src = picture;
    }
  } };
  window[${JSON.stringify(callback)}]();
})();`;

export const mapImageryRoutes = [
  get('satelliteTilesUrl', '/vt/:tile', ({ param }) => {
    // The tile is named by one path segment, such as "lyrs=s&x=3&y=5&z=4", with the parts in
    // exactly this order. Only digits match, so negative numbers are refused.
    const [, x, y, zoom] = /^lyrs=s&x=(\d+)&y=(\d+)&z=(\d+)$/.exec(param('tile')) ?? refuse(400, 'That names no tile.');
    return svgResponse(drawAerialTile(Number(x), Number(y), Number(zoom)));
  }),

  get('mapPlatformUrl', '/maps/api/js', ({ query, settings }) => {
    if (query.text('key') !== sandboxKeys.mapIos) refuse(403, 'The key is not valid.');
    const lookUpUrl = `${settings.mapPlatformUrl}/maps/api/streetview/nearest`;
    // The callback is the name of a global function in the page. The script calls it last, once
    // `window.google` is in place.
    return fileResponse(platformScript(lookUpUrl, query.text('callback')), 'text/javascript');
  }),

  // Towns have been photographed, from a little south of every point. Fields and seas have not.
  get('mapPlatformUrl', '/maps/api/streetview/nearest', ({ query, settings }) => {
    const point = { latitude: query.number('lat'), longitude: query.number('lng') };
    const [district, parcel] = [placeAt(point, Level.District), parcelAt(point)];
    // A missing district means no panorama, and so does a parcel of farmland. The answer then has
    // no location or picture, and the script passes the status on.
    if (!district || (parcel && isFarmland(parcel))) return { status: 'ZERO_RESULTS' };
    // 0.0002 degrees is about 22 metres. Seen from there, the point lies due north: the longitudes
    // are equal, so the script's `computeHeading` gives 0. Where no parcel is found, the
    // district's id chooses the photo.
    return {
      status: 'OK',
      location: { lat: point.latitude - 0.0002, lng: point.longitude },
      picture: photoUrl(settings, 'apartment', (parcel ?? district).id),
    };
  }),
];
