import type { Coordinate } from '@/core/geometry';
import type { ContactRecord } from '@/core/records/contact';

interface NewProperty {
  name: string | undefined;
  address: string | undefined;
  coordinate: Coordinate;
  creatorId: string | undefined;
  contacts: readonly Pick<ContactRecord, 'Id'>[];
}

export type NewPropertyFields = ReturnType<typeof newPropertyFields>;

export function newPropertyFields({ name, address, coordinate, creatorId, contacts }: NewProperty) {
  return {
    Id: null,
    Name: name,
    Address: address,
    Latitude: coordinate.latitude,
    Longitude: coordinate.longitude,
    CreatorId: creatorId,
    ContactIds: contacts.flatMap(({ Id }) => Id ?? []),
    HasStatementValue: false,
    SalesStatementDate: new Date().toISOString(),
    OnlyValuation: false,
    Wkt: '',
  };
}
