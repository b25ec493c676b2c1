import {
  type AlertRecord,
  type AlertRegion,
  type ReceivedAlert,
  type SentAlert,
  UNSETTABLE_ALERT_FIELDS,
} from '@/core/records/alert';
import { ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import { ANY_CLASS } from '../options';
import { type AlertDraft, draftOf } from './draft';
import { facilityFlags, viewFlags } from './flags';

/** The floor that every alert is saved with, because the wizard does not ask for it. */
const FLOOR_NUMBER = 5;

/**
 * The alert in the form that the service takes. With an `Id`, it updates the stored alert with that id. If an alert
 * for land still has an age, which was chosen for another kind of property, "all" is sent instead.
 */
export function alertRecord(draft: AlertDraft, region: AlertRegion, UserId: string, Id?: number): AlertRecord {
  const isLand = draft.kind === ValuationType.LandPlot;

  return {
    ...region,
    ...facilityFlags.toFlags(draft.facilities),
    ...viewFlags.toFlags(draft.views),
    AreaMax: draft.area[1],
    AreaMin: draft.area[0],
    BuildYear: isLand && draft.age !== undefined ? ANY_CLASS : draft.age,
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
    Rooms: draft.rooms,
    UserId,
    ViewBosporus: false,
  };
}

/**
 * If the stored alert has no highest price, for instance, the steps show the end of the price scale. If it has no
 * contacts, they show an empty list. This function removes such a stand-in from the edited alert, unless the user has
 * changed it.
 */
export function withoutStandIns(edited: AlertRecord, stored: ReceivedAlert, t: LanguageFile): SentAlert {
  const shown = alertRecord(draftOf(stored, t), {}, edited.UserId, edited.Id);
  const sent: SentAlert = { ...edited };
  for (const field of UNSETTABLE_ALERT_FIELDS) {
    const isMissing = stored[field] === undefined || stored[field] === null;
    if (isMissing && String(edited[field]) === String(shown[field])) sent[field] = undefined;
  }
  return sent;
}
