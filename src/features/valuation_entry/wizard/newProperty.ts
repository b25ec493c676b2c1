import type { Coordinate } from '@/core/geometry';

interface NewProperty {
  name: string | undefined;
  address: string | undefined;
  coordinate: Coordinate;
  creatorId: string | undefined;
  contactIds: number[];
}

export type NewPropertyFields = ReturnType<typeof newPropertyFields>;

export function newPropertyFields({ name, address, coordinate, creatorId, contactIds }: NewProperty) {
  return {
    Id: null,
    Name: name,
    Address: address,
    Latitude: coordinate.latitude,
    Longitude: coordinate.longitude,
    CreatorId: creatorId,
    ContactIds: contactIds,
    HasStatementValue: false,
    SalesStatementDate: new Date().toISOString(),
    OnlyValuation: false,
    Wkt: '',
  };
}
