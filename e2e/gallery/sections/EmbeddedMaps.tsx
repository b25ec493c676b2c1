/*
 * Stacks two maps that cover different props of VisualMaps: the upper one draws an area with
 * labelled markers, the lower one a single place with circles, a risk score and a parcel. The
 * coordinates come from `at`, which keeps everything near one point.
 */
import { View } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { VisualMaps } from '@/features/map';
import { getRiskScore } from '@/services/geography';

/**
 * Offsets are in ten-thousandths of a degree: at(20, -30) gives latitude 40.9895 and longitude
 * 29.0335.
 */
const at = (north: number, east: number) => ({ latitude: 40.9875 + north / 1e4, longitude: 29.0365 + east / 1e4 });

const place = { coordinate: at(0, 0) };
/**
 * NaN passes through the sum in `at`, so the fourth corner has no valid latitude while the other
 * four do.
 */
const area = [{ id: 1, coordinates: [at(-40, -70), at(35, -55), at(45, 60), at(Number.NaN, 0), at(-30, 75)] }];
const parcel = {
  properties: {
    parselId: 1,
    ilAd: 'İstanbul',
    ilceAd: 'Kadıköy',
    adaNo: '12',
    parselNo: '7',
    bb: { properties: { kat: '3' } },
  },
};

export default function EmbeddedMaps() {
  const { t } = useLanguageContext();
  const offices = [
    { coordinate: at(20, -30), label: 'Flat' },
    { coordinate: at(-15, 40), label: 'Shop' },
  ];

  return (
    <View style={{ flex: 1, gap: 8 }}>
      <VisualMaps
        polygons={area}
        markers={[{ group: 'label', markers: offices }]}
        animatedMarkers
        mapType="standard"
        disableZoomControls
        style={{ height: 200 }}
      />
      <VisualMaps
        marker={place}
        markers={[
          { group: 'circles', markers: [at(8, 9), at(-9, 14), at(3, -16)].map((coordinate) => ({ coordinate })) },
        ]}
        risk={getRiskScore(0.41, t)}
        parcel={parcel}
        allowMapLayer
      />
    </View>
  );
}
