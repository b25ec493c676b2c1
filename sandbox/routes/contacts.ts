/*
 * Serves the signed-in user's contacts and their links to that user's properties. Contacts live in
 * contactsStore, while a link is just a contact's id in the ContactIds of a property record.
 * ownContact, ownProperty and requireOwnId keep each route to the caller's own data. Handlers that
 * change several items look all of them up first, so one refusal leaves the whole request without
 * effect.
 */
import type { ContactNotificationRecord } from '@/core/records/contact';
import { alertRow, alertsOfContact, linkedContacts, propertiesOfContact, propertyRow } from '../data/contactLinks';
import { CONTACT_NOTIFICATION_ID, contactsOf, contactsStore, type StoredContact } from '../data/contacts';
import { propertiesOf } from '../data/properties';
import { daysAgo, serverTime } from '../data/time';
import { type Call, del, type Fields, get, post, put, refuse } from '../server';

const MOST_IN_ONE_REQUEST = 100;

/**
 * Another user's contact gets the same 404 as one that does not exist.
 */
export function ownContact({ state, user }: Call, id: number): StoredContact {
  return contactsOf(state, user().id).find(({ Id }) => Id === id) ?? refuse(404, 'There is no such contact.');
}

export function requireOwnId({ user }: Call, userId: string): void {
  if (userId !== user().id) refuse(403, 'The user id is not yours.');
}

const ownProperty = ({ state, user }: Call, id: number) =>
  propertiesOf(state, user().id).find(({ record }) => record.Id === id) ?? refuse(404, 'There is no such property.');

/**
 * Counts are worked out on a copy at each reading and not stored, so they follow every change to
 * the links.
 */
const withCounts = ({ state }: Call, contact: StoredContact) => ({
  ...contact,
  PropertyCount: propertiesOfContact(state, contact).length,
  AlertCount: alertsOfContact(state, contact).length,
});

function chunkOf(call: Call): Fields[] {
  const records = call.body.records();
  if (records.length === 0 || records.length > MOST_IN_ONE_REQUEST) refuse(400, 'Send 1 to 100 contacts at a time.');
  // Each record must name the caller, so a single foreign UserId refuses the whole chunk.
  for (const record of records) requireOwnId(call, record.text('UserId'));
  return records;
}

/**
 * An update replaces all these fields: a text that is not sent becomes null, so leaving out Note
 * clears it. The date and the counts are named here but not copied, since the sandbox sets them
 * itself.
 */
function editableFields(sent: Fields) {
  sent.require('CreateDate', 'Types', 'PropertyCount', 'AlertCount');
  const texts = ['Name', 'Surname', 'Phone1', 'Phone2', 'Email', 'Note', 'RecordId'];
  return {
    ...Object.fromEntries(texts.map((name) => [name, sent.optionalText(name) ?? null])),
    Types: sent.numbers('Types'),
  };
}

/** Unlike either of the two ids, so that sending the contact's in its place is noticed. */
const linkIdOf = (propertyId: number, contactId: number) => propertyId * 1_000_000 + contactId;

export const contactRoutes = [
  get('apiUrl', '/contacts/:userId', (call) => {
    requireOwnId(call, call.param('userId'));
    return contactsOf(call.state, call.user().id).map((contact) => withCounts(call, contact));
  }),

  get('apiUrl', '/Contacts/Detail', (call) => ({
    ...withCounts(call, ownContact(call, call.query.number('contactId'))),
    Following: true,
  })),

  // A contact that it already holds is added again.
  post('apiUrl', '/contactsAddRange', (call) => {
    const store = call.state(contactsStore);
    // The whole chunk is read before any Id is given out, so a bad record adds nothing and leaves
    // nextId as it was.
    const sent = chunkOf(call).map((record) =>
      record.has('Id') ? refuse(400, 'A new contact has no Id.') : editableFields(record),
    );
    // Ids follow the order sent: with nextId at 20, two contacts become 20 and 21. The client
    // relies on that order to match the returned ids to its own records.
    const added = sent.map((fields) => ({
      ...fields,
      Id: store.nextId++,
      UserId: call.user().id,
      CreateDate: serverTime(),
    }));
    store.contacts.push(...added);
    return added.map(({ Id }) => Id);
  }),

  put('apiUrl', '/Contacts/Update', (call) => {
    requireOwnId(call, call.body.text('UserId'));
    // Both arguments are worked out before anything is written, so a refused field leaves the
    // stored contact untouched.
    return withCounts(call, Object.assign(ownContact(call, call.body.number('Id')), editableFields(call.body)));
  }),

  del('apiUrl', '/contactsDeleteRange', (call) => {
    const store = call.state(contactsStore);
    const doomed = chunkOf(call).map((record) => ownContact(call, record.number('ContactId')));
    // Compares by identity, which works as long as ownContact returns the stored objects. The
    // array is replaced, so it must be read through the store each time.
    store.contacts = store.contacts.filter((contact) => !doomed.includes(contact));
  }),

  get('apiUrl', '/contacts/GetNotifications', (call): ContactNotificationRecord => {
    const contacts = contactsOf(call.state, call.user().id).slice(0, 3);
    if (call.query.number('id') !== CONTACT_NOTIFICATION_ID) refuse(404, 'There is no such notification.');
    return {
      CreateDate: daysAgo(1),
      ContactNotificationMatches: contacts.map((contact) => ({
        ...withCounts(call, contact),
        MatchedPhoneNumber: contact.Phone1,
      })),
    };
  }),

  get('apiUrl', '/Contacts/Alerts', (call) =>
    alertsOfContact(call.state, ownContact(call, call.query.number('contactId'))).map((alert) =>
      alertRow(call.state, alert),
    ),
  ),

  get('apiUrl', '/GetContactTasinmazList', (call) => {
    const properties = propertiesOfContact(call.state, ownContact(call, call.query.number('contactId')));
    return {
      TotalCount: properties.length,
      Properties: properties.map((property) => propertyRow(call.state, property)),
    };
  }),

  get('apiUrl', '/GetTasinmazContacts', (call) => {
    const { record } = ownProperty(call, call.query.number('propertyId'));
    // In the result, Id names the link and the contact's own id moves to ContactId;
    // /RemoveContactsFromTasinmaz takes the former.
    const contacts = linkedContacts(call.state, record.ContactIds);
    return {
      Result: contacts.map((contact) => ({ ...contact, Id: linkIdOf(record.Id, contact.Id), ContactId: contact.Id })),
    };
  }),

  post('apiUrl', '/AddContactsToTasinmaz', (call) => {
    const { record } = ownProperty(call, call.body.number('PropertyId'));
    const ids = call.body
      .require('ContactIds')
      .numbers('ContactIds')
      .map((id) => ownContact(call, id).Id);
    // The Set drops repeats and keeps the order: [3, 5] with 5 and 8 added becomes [3, 5, 8].
    record.ContactIds = [...new Set([...(record.ContactIds ?? []), ...ids])];
  }),

  post('apiUrl', '/RemoveContactsFromTasinmaz', (call) => {
    // Link ids are not stored, so they are computed again for all of the user's properties and
    // compared. Property 12 with contact 345 gives 12000345; ids stay distinct while contact ids
    // are below a million.
    const links = propertiesOf(call.state, call.user().id).flatMap(({ record }) =>
      (record.ContactIds ?? []).map((contactId) => ({ record, contactId, id: linkIdOf(record.Id, contactId) })),
    );
    const doomed = call.body
      .require('TasinmazContactIds')
      .numbers('TasinmazContactIds')
      .map((sent) => links.find(({ id }) => id === sent) ?? refuse(404, 'There is no such link.'));
    // ContactIds is read afresh in each round, so several links of the same property can go in one
    // request.
    for (const { record, contactId } of doomed) record.ContactIds = record.ContactIds?.filter((id) => id !== contactId);
  }),
];
