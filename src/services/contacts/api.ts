import { endpoints } from '@/core/endpoints';
import { del, get, getList, post, postForAnswer, put, rowsWith, withPath, withQuery } from '@/core/http';
import type {
  ContactNotificationRecord,
  ContactRecord,
  ContactShareRequest,
  NewContact,
  PropertyContactLink,
  ReceivedContact,
  SharedListRecord,
} from '@/core/records/contact';
import { confirmWrite } from '@/core/requests';
import { announceValuationsChanged } from '../valuationList';
import { completeContact } from './records';

const urls = endpoints.contacts;

const followedContact = (received: ReceivedContact) => completeContact({ ...received, Following: true });

/**
 * Does not use the response cache, which would lack contacts that were followed since. Returns null if there is no
 * answer. Shows no message: the lists of contacts say it when they could not be read.
 */
export async function fetchFollowedContacts(userId: string, signal: AbortSignal): Promise<ContactRecord[] | null> {
  const answer = await getList<ReceivedContact>(withPath(urls.list, userId), { signal, silent: true });
  const byId = new Map(answer?.map((contact) => [contact.Id, contact]));
  return answer && [...byId.values()].filter(({ Id }) => Id).map(followedContact);
}

/** One followed contact, from the service. Needs no access to the address book. */
export async function getContactDetail(
  contactId: number | string,
  signal?: AbortSignal,
  silent = false,
): Promise<ContactRecord | null> {
  const answer = await get<ReceivedContact>(withQuery(urls.detail, { contactId }), { signal, silent });
  return answer?.Id ? followedContact(answer) : null;
}

/** Returns the id of the first contact. */
export async function addContacts(contacts: NewContact[], signal: AbortSignal): Promise<number> {
  const ids = await postForAnswer<number[]>(urls.addRange, contacts, { signal });
  if (!ids?.[0]) throw new Error('Invalid response from server');
  return ids[0];
}

export async function putContact(contact: ContactRecord, signal: AbortSignal, silent = false): Promise<void> {
  const body = {
    ...contact,
    CreateDate: contact.CreateDate ?? new Date().toISOString(),
    Letter: false,
    LetterString: '',
  };
  const answer = await put<{ success?: boolean; Id?: number }>(urls.update, body, { signal, silent });
  if (!answer?.success && !answer?.Id) throw new Error('Server update failed');
}

export async function deleteContacts(UserId: string, contactIds: number[], signal: AbortSignal): Promise<void> {
  const body = contactIds.map((ContactId) => ({ UserId, ContactId }));
  await confirmWrite(del(urls.deleteRange, body, { signal }));
  announceValuationsChanged();
}

export function fetchContactNotification(id: number | string, signal?: AbortSignal) {
  return get<ContactNotificationRecord>(withQuery(urls.getContacts, { id }), { signal, whenEmpty: {} });
}

/** Null when there is no answer. */
export async function serviceGetPropertyContacts(propertyId: number | string, signal?: AbortSignal) {
  const url = withQuery(urls.getPropertyContact, { propertyId });
  const answer = await get<{ Result?: PropertyContactLink[] | null }>(url, { signal, whenEmpty: {} });
  return answer && rowsWith('ContactId', answer.Result);
}

export async function serviceAddPropertyContact(PropertyId: number | string, ContactIds: number[]): Promise<void> {
  await confirmWrite(post(urls.addPropertyContact, { PropertyId, ContactIds }));
  announceValuationsChanged();
}

export async function serviceRemovePropertyContact(linkIds: number[]): Promise<void> {
  await confirmWrite(post(urls.removePropertyContact, { TasinmazContactIds: linkIds }));
  announceValuationsChanged();
}

/** Returns the id of the stored list, if the service names one. */
export async function serviceShareContacts(request: ContactShareRequest, language: { code: string }) {
  const rows = await confirmWrite(post<Partial<SharedListRecord>[]>(urls.shared, request, { language }));
  return rows[0]?.SharedId;
}
