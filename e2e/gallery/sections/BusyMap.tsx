import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import { ModalManagerProvider, useDataContext, useLanguageContext, useMapContext } from '@/contexts';
import type { PolygonRecord } from '@/core/geometry';
import { bottomTab } from '@/core/options';
import { Levels } from '@/core/reference';
import { Maps } from '@/features/map';

const CORNERS = 24;
const PITCH = 0.01;

const spotOf = (position: number) => ({
  latitude: 40.5 + Math.floor(position / 40) * PITCH,
  longitude: 29 + (position % 40) * PITCH,
});

function regionOf(position: number): PolygonRecord {
  const { latitude, longitude } = spotOf(position);
  const coordinates = Array.from({ length: CORNERS }, (_, corner) => ({
    latitude: latitude + 0.45 * PITCH * Math.sin((corner * 2 * Math.PI) / CORNERS),
    longitude: longitude + 0.45 * PITCH * Math.cos((corner * 2 * Math.PI) / CORNERS),
  }));
  const name = `Region ${position}`;
  return { id: position, uniqueId: String(position), original: name, label: name, coordinates };
}

const listingOf = (position: number) => ({
  coordinate: spotOf(position),
  item: { TavorinId: position + 1, Title: `Listing ${position}`, Price: 4_250_000, CurrencyId: 1 },
});

const upTo = (count: number) => Array.from({ length: count }, (_, position) => position);

/** The main map with far more on it than a real level has. */
export default function BusyMap() {
  const { t } = useLanguageContext();
  const { polygons, setBreadcrumbs, setPolygons, setPolygonsLoaded, setActiveTab, setActiveSubTab, updateMarkers } =
    useMapContext();
  const { setDemographyData } = useDataContext();
  const [round, setRound] = useState(0);

  useEffect(() => {
    setBreadcrumbs([{ id: 34, label: 'İstanbul', level: Levels.City }]);
    setActiveTab(bottomTab(t, 'analysis'));
    setPolygonsLoaded(true);
  }, [t, setBreadcrumbs, setActiveTab, setPolygonsLoaded]);

  function recolour() {
    const SubRegionals = polygons.map((_, CountyId) => ({ CountyId, PopulationTotal: (CountyId * (round + 3)) % 997 }));
    setDemographyData({ SubRegionals, Filter: { parameter: 'PopulationTotal', head: `Round ${round}`, unit: 'Ppl.' } });
    setActiveSubTab('demography');
    setRound(round + 1);
  }

  function showListings() {
    updateMarkers({ group: 'comparable', markers: upTo(1000).map(listingOf) }, { replace: true });
    setActiveSubTab('comparable');
  }

  return (
    <ModalManagerProvider>
      <Maps isThematic />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
        {[200, 2000].map((count) => (
          <Button key={count} onPress={() => setPolygons(upTo(count).map(regionOf))}>{`${count} regions`}</Button>
        ))}
        <Button onPress={recolour}>Recolour</Button>
        <Button onPress={showListings}>Listings</Button>
      </View>
    </ModalManagerProvider>
  );
}
