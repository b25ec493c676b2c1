import type { AlertListItem } from '@/core/records/alert';
import type { ValuationListItem } from '@/core/records/valuationList';
import type { ReadState } from '../server';
import { alertsStore, type StoredAlert } from './alerts';
import { contactsStore, type StoredContact } from './contacts';
import { propertiesOf, type StoredProperty } from './properties';
import { reportsOf } from './reports';

// A link is an id in the `ContactIds` of a property or an alert. It counts while the contact is followed.

export const propertiesOfContact = (state: ReadState, { Id, UserId }: StoredContact) =>
  propertiesOf(state, UserId).filter(({ record }) => record.ContactIds?.includes(Id));

export const alertsOfContact = (state: ReadState, { Id }: StoredContact) =>
  state(alertsStore).alerts.filter(({ ContactIds }) => ContactIds.includes(Id));

/** The `Contacts` of a row of the valuations or of the alerts. */
export function linkedContacts(state: ReadState, contactIds?: number[] | null) {
  return state(contactsStore)
    .contacts.filter(({ Id }) => contactIds?.includes(Id))
    .map(({ Id, Name, Surname, Types }) => ({ Id, Name, Surname, Types }));
}

/** A row of a list of valuations. */
export function propertyRow(state: ReadState, { record, history }: StoredProperty): ValuationListItem {
  return {
    ...record,
    Area: record.Area || record.GroundFloorClosedArea || record.WarehouseStoreArea,
    FinalValuation: history.at(-1) ?? null,
    PreviousValuation: history.at(-2) ?? null,
    ReportStatus: [{ Count: reportsOf(state, record.Id).length }],
    Contacts: linkedContacts(state, record.ContactIds),
  };
}

/** A row of a list of alerts. */
export function alertRow(state: ReadState, alert: StoredAlert): AlertListItem {
  const { Id, Name, Address, CreateDate, IsActive, LastFound, IsRealtorRegion, ContactIds } = alert;
  return {
    Id,
    Name,
    Address,
    CreateDate,
    IsActive,
    LastFound,
    IsRealtorRegion,
    Contacts: linkedContacts(state, ContactIds),
  };
}
