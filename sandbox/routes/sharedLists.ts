import type { SharedListRecord } from '@/core/records/contact';
import { type SharedList, sharedListsStore } from '../data/contacts';
import { listingById, listingRow } from '../data/listings';
import { seeded } from '../data/random';
import { serverTime } from '../data/time';
import { escapeMarkup } from '../media/markup';
import { pageResponse } from '../media/responses';
import { type Call, get, post, refuse } from '../server';
import { ownContact, requireOwnId } from './contacts';

const listingsOf = ({ listingIds }: SharedList) => listingIds.flatMap((id) => listingById(id) ?? []);

function rowsOf(list: SharedList): SharedListRecord[] {
  const { SharedId, MainTitle, CreateDate } = list;
  return listingsOf(list).map(({ title }) => ({ SharedId, MainTitle, Title: title, CreateDate }));
}

const listById = ({ state }: Call, id: string) =>
  state(sharedListsStore).find(({ SharedId }) => SharedId === id) ?? refuse(404, 'There is no such list.');

export const sharedListRoutes = [
  post('apiUrl', '/ContactsShared', (call) => {
    const { body, request, state } = call;
    requireOwnId(call, body.require('ContactRegionId').text('UserId'));
    if (!request.headers['content-language']) refuse(400, 'The Content-Language header is required.');
    const listingIds = body
      .records('SharedList')
      .map((entry) => entry.require('Category', 'ShowSellerAgent').number('TavorinId'));
    if (listingIds.length === 0 || !listingIds.every(listingById)) refuse(400, 'SharedList must name listings.');

    const list = {
      SharedId: seeded('shared list', state(sharedListsStore).length).uuid(),
      ContactId: ownContact(call, body.number('ContactId')).Id,
      MainTitle: body.optionalText('MainTitle') ?? '',
      ShowSellerAgent: body.flag('ShowSellerAgent'),
      listingIds,
      CreateDate: serverTime(),
    };
    state(sharedListsStore).push(list);
    return rowsOf(list);
  }),

  get('apiUrl', '/ContactsShared', (call) => {
    const { query, state, settings } = call;
    if (query.has('sharedId')) {
      const list = listById(call, query.text('sharedId'));
      ownContact(call, list.ContactId);
      return {
        MainTitle: list.MainTitle,
        Comparables: listingsOf(list).map((listing) => listingRow(settings, listing)),
      };
    }
    const { Id } = ownContact(call, query.number('contactId'));
    return state(sharedListsStore)
      .filter(({ ContactId }) => ContactId === Id)
      .reverse()
      .flatMap(rowsOf);
  }),

  get('websiteUrl', '/:language/sizin-icin-buldum/:id', (call) => {
    const list = listById(call, call.param('id'));
    const items = listingsOf(list).map(({ title }) => `<li>${escapeMarkup(title)}</li>`);
    return pageResponse(list.MainTitle || 'Listings I found for you', `<ul>${items.join('')}</ul>`);
  }),
];
