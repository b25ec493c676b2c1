import { useLanguageContext, useThemeContext } from '@/contexts';
import { settings } from '@/core/settings';
import { MapView, UrlTile } from '@/platform/map';
import type { MapViewProps } from '@/platform/map/interface';

const SATELLITE_PATH = '/vt/lyrs=s&x={x}&y={y}&z={z}';

/** The map view that every screen uses, themed and styled. The type "terrain" shows our own satellite imagery. */
export function BaseMap({ children, ...props }: Omit<MapViewProps, 'label' | 'theme' | 'styleId'>) {
  const { theme } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <MapView {...props} label={t.locale.layout_menu_locations} theme={theme} styleId={settings.mapStyleId}>
      {props.mapType === 'terrain' && settings.satelliteTilesUrl ? (
        <UrlTile urlTemplate={settings.satelliteTilesUrl + SATELLITE_PATH} minimumZoom={3} />
      ) : null}
      {children}
    </MapView>
  );
}
