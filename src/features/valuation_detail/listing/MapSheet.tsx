import { BareModal } from '@/components';
import { useLanguageContext } from '@/contexts';
import { blockParcelToPolygons, type Coordinate } from '@/core/geometry';
import { useRequest } from '@/core/requests';
import { VisualMaps } from '@/features/map';
import { fetchParcelInfo, fetchRiskData, fetchZoningInfo, getRiskScore } from '@/services/geography';

interface MapSheetProps {
  coordinate: Coordinate;
  visible: boolean;
  onClose: () => void;
}

/** The listing's point with its parcel, earthquake risk and zoning, which are looked up before the sheet opens. */
export function MapSheet({ coordinate, visible, onClose }: MapSheetProps) {
  const { t } = useLanguageContext();
  const options = { key: coordinate };
  const risk = useRequest((signal) => fetchRiskData(coordinate, signal), options).data;
  const parcel = useRequest((signal) => fetchParcelInfo(coordinate, signal), options).data;
  const zoning = useRequest((signal) => fetchZoningInfo(coordinate, signal), options).data;
  const acceleration = risk?.features?.[0]?.properties.value;

  return (
    <BareModal visible={visible} label={t.locale.layout_menu_locations} onClose={onClose}>
      <VisualMaps
        marker={{ coordinate }}
        polygons={blockParcelToPolygons(parcel)}
        risk={acceleration === undefined ? undefined : getRiskScore(acceleration, t)}
        parcel={parcel}
        zoningFeatures={zoning?.features?.at(-1)}
        minCameraDistance={200}
        allowMapLayer
      />
    </BareModal>
  );
}
