import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Table, type TableHeader, Text } from '@/components';
import { useMapContext, useMapNavigation } from '@/contexts';
import { Countries, Levels } from '@/core/reference';

const headers: TableHeader[] = [
  { label: 'City', type: 'string' },
  { label: 'Price' },
  { label: 'Updated', type: 'date' },
];
const cities = [
  ['Ankara||6', '31.400', '2026-03-01T00:00:00'],
  ['Bolu||14', '-', '2026-01-15T00:00:00'],
  ['İzmir||35', '9.800', '-'],
];
const manyRows = Array.from({ length: 1000 }, (_, row) => [`Parcel ${row}`, String(row * 7), '-']);

export default function Tables() {
  const { breadcrumbs } = useMapContext();
  const { goToLevel } = useMapNavigation();

  useEffect(() => {
    void goToLevel({ countryId: Countries.Turkey }, Levels.Country);
  }, [goToLevel]);

  return (
    <ScrollView contentContainerStyle={{ gap: 16, paddingVertical: 16 }}>
      <Text testID="place">{breadcrumbs.at(-1)?.label}</Text>
      <Table headers={headers} rows={cities} />
      <Table headers={headers} rows={manyRows} />
    </ScrollView>
  );
}
