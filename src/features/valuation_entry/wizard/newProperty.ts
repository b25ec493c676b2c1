import type { Place } from './useWizardPlace';

interface NewProperty {
  place: Place;
  creatorId: string | undefined;
  contactIds: number[];
}

export type NewPropertyFields = ReturnType<typeof newPropertyFields>;

export function newPropertyFields({ place, creatorId, contactIds }: NewProperty) {
  return {
    Id: null,
    Name: place.name,
    Address: place.address,
    Latitude: place.coordinate.latitude,
    Longitude: place.coordinate.longitude,
    CreatorId: creatorId,
    ContactIds: contactIds,
    HasStatementValue: false,
    SalesStatementDate: new Date().toISOString(),
    OnlyValuation: false,
    Wkt: '',
  };
}
