/*
 * Keeps the favourite lists of the sandbox's accounts in memory and answers the requests that
 * read, create, rename, delete and fill them. Each handler reaches the lists through `ownLists`,
 * which picks those of the signed-in user, so an id or a name is compared within one account only.
 * The arrays and objects it returns are the stored ones, and handlers change them in place. Checks
 * come before changes: `freeName` precedes `addList`, and `listOf` precedes a deletion or a change
 * of members.
 */
import { listingById, sampleListings } from '../data/listings';
import { sampleAccounts } from '../data/sampleAccounts';
import { type Call, defineStore, del, get, post, put, refuse } from '../server';

/**
 * Comparables holds listing ids as strings, without duplicates, in the order in which they were
 * added.
 */
interface StoredList {
  Id: number;
  Name: string;
  IsDefault: boolean;
  Comparables: string[];
}

const DEFAULT_NAME = 'my_favorites_list_item_name';

/** By user id. The administrator has no list yet. */
export const favoritesStore = defineStore((): Record<string, StoredList[]> => {
  // Not the nearest ones, which journeys take as listings that nobody has marked.
  const ids = sampleListings(9)
    .slice(4)
    .map(({ id }) => String(id));
  // Five ids are left after the slice, so the default list gets the first three and the named list
  // the other two.
  const listsWith = (Name: string) => [
    { Id: 1, Name: DEFAULT_NAME, IsDefault: true, Comparables: ids.slice(0, 3) },
    { Id: 2, Name, IsDefault: false, Comparables: ids.slice(3) },
  ];
  const { owner, agent, turkish } = sampleAccounts;
  return {
    [owner.id]: listsWith('Near the sea'),
    [agent.id]: listsWith('For the Demir family'),
    [turkish.id]: listsWith('Denize yakın'),
  };
});

/**
 * A user without lists gets an empty array that is also written back. Without that, a list which
 * `addList` pushes would be lost after the request.
 */
function ownLists({ state, user }: Call): StoredList[] {
  const lists = state(favoritesStore)[user().id] ?? [];
  state(favoritesStore)[user().id] = lists;
  return lists;
}

const listOf = (call: Call, id: number) =>
  ownLists(call).find(({ Id }) => Id === id) ?? refuse(404, 'There is no such list.');

/**
 * The comparison ignores case, so "near the sea" clashes with "Near the sea". On a rename the list
 * itself is left out, which lets it keep its name or change only the capitals.
 */
function freeName(call: Call, renamed?: StoredList): string {
  const name = call.body.text('Name');
  const isTaken = ownLists(call).some((list) => list !== renamed && list.Name.toLowerCase() === name.toLowerCase());
  return isTaken ? refuse(400, 'A list with this name exists.') : name;
}

/**
 * The new id is one above the highest in use: lists 1 and 2 give 3, and no lists give 1. The 0
 * matters because the maximum of nothing is -Infinity. A default list goes to the front, others to
 * the end.
 */
function addList(call: Call, Name: string): StoredList {
  const lists = ownLists(call);
  const list = {
    Id: Math.max(0, ...lists.map(({ Id }) => Id)) + 1,
    Name,
    IsDefault: Name === DEFAULT_NAME,
    Comparables: [],
  };
  lists[list.IsDefault ? 'unshift' : 'push'](list);
  return list;
}

/**
 * The id is removed before it is added, so adding it twice leaves one entry, now last. Only adding
 * needs a known listing; removing an id that is not in the list changes nothing.
 */
function setMember({ body }: Call, list: StoredList, isMember: boolean) {
  const id = body.text('TavorinId');
  if (isMember && !listingById(Number(id))) refuse(404, 'There is no such listing.');
  list.Comparables = [...list.Comparables.filter((other) => other !== id), ...(isMember ? [id] : [])];
}

const described = (call: Call) =>
  ownLists(call).map((list) => ({ ...list, ItemIds: list.Comparables, ItemCount: list.Comparables.length }));

export const favoriteRoutes = [
  get('apiUrl', '/Investment/GetFavoriteList', (call) => ({
    Result: described(call).map(({ Comparables: _, ...list }) => list),
  })),
  get('apiUrl', '/Investment/GetFavoriteListSummary', (call) => ({
    Count: ownLists(call).length,
    Result: described(call),
  })),

  post('apiUrl', '/Investment/CreateFavoriteList', (call) => addList(call, freeName(call))),

  put('apiUrl', '/Investment/UpdateFavoriteListName', (call) => {
    const list = listOf(call, call.body.number('favoriteId'));
    // Only the name changes: a renamed default list keeps its IsDefault mark.
    list.Name = freeName(call, list);
  }),

  del('apiUrl', '/Investment/DeleteFavoriteList', (call) => {
    const list = listOf(call, call.query.number('favoriteId'));
    if (list.IsDefault) refuse(400, 'The default list cannot be deleted.');
    ownLists(call).splice(ownLists(call).indexOf(list), 1);
  }),

  post('apiUrl', '/Investment/AddFavorite', (call) => {
    const id = call.body.number('FavoriteId');
    // An id of 0 stands for the default list, which is created here if the user has none.
    const list = id
      ? listOf(call, id)
      : (ownLists(call).find(({ IsDefault }) => IsDefault) ?? addList(call, DEFAULT_NAME));
    setMember(call, list, true);
  }),

  del('apiUrl', '/Investment/DeleteFromFavorite', (call) =>
    setMember(call, listOf(call, call.body.number('FavoriteId')), false),
  ),

  post('apiUrl', '/Investment/FavoriteAddOrUpdateRange', (call) => {
    const ids = call.body.require('FavoriteIds').numbers('FavoriteIds');
    // The ids sent are the full set of lists that hold the listing: it is also taken out of each
    // list not named.
    for (const list of ownLists(call)) setMember(call, list, ids.includes(list.Id));
  }),
];
