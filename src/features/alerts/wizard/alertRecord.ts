import type { AlertRecord, AlertRegion } from '@/core/records/alert';
import { ANY_CLASS, tablesOfKind } from '../options';
import type { AlertDraft } from './draft';
import { facilityFlags, viewFlags } from './flags';

/** The wizard does not ask for the floor. */
const FLOOR_NUMBER = 5;

/** With an `Id` it updates that alert. A new alert for land, which has no rooms, says "all". */
export function alertRecord(draft: AlertDraft, region: AlertRegion, UserId: string, Id?: number): AlertRecord {
  const isNewLand = Id === undefined && !tablesOfKind(draft.kind)?.rooms;

  return {
    ...region,
    ...facilityFlags.toFlags(draft.facilities),
    ...viewFlags.toFlags(draft.views),
    AreaMax: draft.area[1],
    AreaMin: draft.area[0],
    BuildYear: draft.age,
    ContactIds: draft.contactIds,
    FloorNumber: FLOOR_NUMBER,
    Id,
    ListingActive: draft.status,
    ListingType: draft.publisher,
    MinDuration: draft.listingAge,
    Name: draft.name,
    PriceMax: draft.price[1],
    PriceMin: draft.price[0],
    PropertyCategory: draft.kind,
    PropertyPriceType: draft.type,
    PropertyType: draft.category,
    Rooms: isNewLand ? ANY_CLASS : draft.rooms,
    UserId,
    ViewBosporus: false,
  };
}
