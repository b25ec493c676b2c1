import type { PropertyRecord } from '@/core/records/property';

export type EditedPropertyFields = ReturnType<typeof editedPropertyFields>;

export function editedPropertyFields(stored: PropertyRecord, creatorId: string | undefined) {
  const { Id, Name, Address, Latitude, Longitude } = stored;
  return {
    Id,
    Name,
    Address,
    Latitude,
    Longitude,
    CreatorId: creatorId,
    HasStatementValue: false,
    OnlyValuation: false,
  };
}
