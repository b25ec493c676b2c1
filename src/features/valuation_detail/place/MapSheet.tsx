import { BareModal } from '@/components';
import { useLanguageContext } from '@/contexts';
import { blockParcelToPolygons, type Coordinate } from '@/core/geometry';
import { VisualMaps } from '@/features/map/embedded/VisualMaps';
import { getRiskScore } from '@/services/geography';
import type { PlaceFacts } from './usePlaceFacts';

interface MapSheetProps {
  coordinate: Coordinate;
  facts: PlaceFacts;
  visible: boolean;
  onClose: () => void;
}

/** The point of a listing or a property, with its parcel, earthquake risk and zoning. */
export function MapSheet({ coordinate, facts, visible, onClose }: MapSheetProps) {
  const { t } = useLanguageContext();
  const { acceleration, parcel, zoningFeatures } = facts;

  return (
    <BareModal visible={visible} label={t.locale.layout_menu_locations} onClose={onClose}>
      <VisualMaps
        marker={{ coordinate }}
        polygons={blockParcelToPolygons(parcel)}
        risk={acceleration === undefined ? undefined : getRiskScore(acceleration, t)}
        parcel={parcel}
        zoningFeatures={zoningFeatures}
        minCameraDistance={200}
        allowMapLayer
      />
    </BareModal>
  );
}
