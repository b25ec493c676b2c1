/*
 * Stores, lists, switches and deletes the alerts of users and pages through the listings that
 * match them. Every route reaches alerts through ownAlerts, directly or by way of a helper, so a
 * user sees and changes only their own. The helpers hand out the stored objects themselves, so a
 * change to one lasts. Matches are searched for on first request and kept until the alert is saved
 * again.
 */
import type { AlertRecord, ReceivedAlert } from '@/core/records/alert';
import { findMatches } from '../data/alertMatches';
import { alertsStore, type StoredAlert } from '../data/alerts';
import { alertRow } from '../data/contactLinks';
import { listingById, listingRow } from '../data/listings';
import { serverTime } from '../data/time';
import { Level } from '../geography';
import { type Call, del, type Fields, get, post, refuse } from '../server';

/** An alert that was switched off stays off at least this long. */
const COOL_DOWN_MS = 10_000;

const ownAlerts = ({ state, user }: Call) => state(alertsStore).alerts.filter(({ UserId }) => UserId === user().id);

function ownAlert(call: Call, id: number): StoredAlert {
  // Called for its check alone: ownAlerts asks for the user inside its filter, which never runs
  // while the store is empty.
  call.user();
  return ownAlerts(call).find(({ Id }) => Id === id) ?? refuse(404, 'There is no such alert.');
}

/**
 * Updating and deleting come through here. switchAlert uses ownAlert instead, so the alert of a
 * work region can still be switched.
 */
function changeableAlert(call: Call, id: number): StoredAlert {
  const alert = ownAlert(call, id);
  return alert.IsRealtorRegion ? refuse(403, 'The alert of a work region can only be switched.') : alert;
}

function requireOwnUserId(call: Call, fields: Fields) {
  if (fields.text('UserId') !== call.user().id) refuse(403, 'These are the alerts of another user.');
}

function sentAlert(call: Call): AlertRecord {
  const { body } = call;
  requireOwnUserId(call, body);
  // Each level needs the fields that describe its shape, and a level other than these three is
  // refused.
  const level = body.number('Level');
  if (level === Level.DrawnPolygon) body.require('Wkt');
  else if (level === Level.Point) body.require('DistrictId', 'Lat', 'Lon', 'Distance');
  else if (level === Level.District) body.require('DistrictId');
  else refuse(400, 'An alert needs a point, a district or a polygon.');

  body.require('PropertyCategory', 'PropertyPriceType', 'ListingType', 'ListingActive', 'FloorNumber');
  // An update may leave out what its reader was not given.
  if (!body.has('Id')) body.require('AreaMin', 'AreaMax', 'PriceMin', 'PriceMax', 'MinDuration', 'ContactIds');
  body.numbers('ContactIds');
  const sent = body.as<AlertRecord>('Name', 'CountryId');
  // An updated alert may keep its name, as its own Id is exempt. A new one has no Id yet, so any
  // alert of that name counts.
  if (ownAlerts(call).some(({ Id, Name }) => Name === sent.Name && Id !== sent.Id)) {
    refuse(400, 'You already have an alert with the same name.');
  }
  return sent;
}

function saveAlert(call: Call) {
  const sent = sentAlert(call);
  if (sent.Id !== undefined) {
    // The alert is looked up before anything is copied, so a refusal leaves it unchanged. Fields
    // that were not sent keep their values, while matchIds is cleared because the old matches
    // belong to the old criteria.
    Object.assign(changeableAlert(call, sent.Id), sent, { matchIds: undefined });
    return { Succsessful: true };
  }

  const store = call.state(alertsStore);
  const Id = store.nextId++;
  // The spread comes first, so the Id, dates and flags set here win over fields of the same name
  // in the body.
  store.alerts.push({
    ...sent,
    Id,
    CreateDate: serverTime(),
    IsActive: true,
    LastFound: false,
    IsRealtorRegion: false,
  });
  return { Succsessful: true, AlertId: Id };
}

function switchAlert(call: Call) {
  const alert = ownAlert(call, call.query.number('Id'));
  if (call.body.number('Id') !== alert.Id) refuse(400, 'The query and the body name different alerts.');
  // During the lock the answer is false and nothing changes; the call is not refused.
  if (Date.now() < (alert.lockedUntil ?? 0)) return { Succsessful: false };

  alert.IsActive = !alert.IsActive;
  // Only switching off sets the lock, so an alert just switched on can be switched off at once.
  if (!alert.IsActive) alert.lockedUntil = Date.now() + COOL_DOWN_MS;
  return { Succsessful: true };
}

function listFilter(query: Fields): (alert: StoredAlert) => boolean {
  // At world level the region codes in the query are ignored.
  const regionKeys = query.number('Level') === Level.World ? [] : ['CountryId', 'CityId', 'CountyId', 'DistrictId'];
  const keys = [...regionKeys, 'PropertyPriceType', 'PropertyCategory', 'ListingType', 'PropertyType', 'Rooms'];
  const codes = keys.map((key) => ({ key, code: query.optionalNumber(key) }));
  // Three states: undefined means that the query did not ask, which differs from false.
  const [isLive, isActive] = [query.optionalFlag('ListingActive'), query.optionalFlag('IsActive')];
  const contactId = query.optionalNumber('ContactId');

  // A code that is missing or 0 lets every alert pass. ListingActive is stored as 1 or 2, so a
  // flag of false looks for 2, not 0.
  return (alert) =>
    codes.every(({ key, code }) => !code || Reflect.get(alert, key) === code) &&
    (isLive === undefined || alert.ListingActive === (isLive ? 1 : 2)) &&
    (isActive === undefined || alert.IsActive === isActive) &&
    (contactId === undefined || alert.ContactIds.includes(contactId));
}

export const alertRoutes = [
  get('apiUrl', '/alertlist', (call) => {
    requireOwnUserId(call, call.query);
    return ownAlerts(call)
      .filter(listFilter(call.query))
      .map((alert) => alertRow(call.state, alert));
  }),

  get('apiUrl', '/alert', (call): ReceivedAlert => {
    // Takes the fields kept for internal use out of the answer. Level is renamed so that the
    // imported Level stays usable below, and Wkt returns as ShapeGeography with its coordinate
    // system in front.
    const { Wkt, Level: _, lockedUntil, matchIds, ...alert } = ownAlert(call, call.query.number('Id'));
    return {
      ...alert,
      Lat: alert.Lat ?? null,
      Lon: alert.Lon ?? null,
      Datalevel: alert.Lat === undefined ? Level.District : Level.Point,
      ShapeGeography: Wkt ? `SRID=4326;${Wkt}` : null,
    };
  }),

  post('apiUrl', '/alert', (call) => (call.query.has('Id') ? switchAlert(call) : saveAlert(call))),

  del('apiUrl', '/alert', (call) => {
    const { alerts } = call.state(alertsStore);
    // changeableAlert returns the stored object itself or refuses before the splice, so indexOf
    // finds it and never gives -1, which would remove the last alert.
    alerts.splice(alerts.indexOf(changeableAlert(call, call.query.number('Id'))), 1);
    return { Succsessful: true };
  }),

  get('apiUrl', '/alertfilter/GetAlertMatches', (call) => {
    const alert = ownAlert(call, call.query.number('alertid'));
    const [page, size] = [call.query.number('activepagenumber'), call.query.number('itemsize')];
    // Later pages reuse the ids of the first search, so paging stays consistent.
    alert.matchIds ??= findMatches(alert);
    alert.LastFound = false;

    // An id whose listing is no longer found adds nothing, so a page can be shorter than its size,
    // while ItemCount still includes that id.
    const listings = alert.matchIds.slice((page - 1) * size, page * size).flatMap((id) => listingById(id) ?? []);
    return { ItemCount: alert.matchIds.length, Data: listings.map((listing) => listingRow(call.settings, listing)) };
  }),
];
