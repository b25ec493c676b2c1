/*
 * Imitates a queue that values properties after some waiting. Posting checks and stores a
 * property, new or existing, and starts a countdown in it. Each poll of a waiting property lowers
 * the countdown, and the one that reaches 0 runs the valuation and reports it as done. The
 * starting number lives in a store of its own, so it can be changed per sandbox state.
 */
import type { QueuedProperty, ValuationQueueAnswer } from '@/core/records/property';
import { addProperty, ownProperty, type StoredProperty, valuate } from '../data/properties';
import { Category } from '../data/valuations';
import { Level, placeAt } from '../geography';
import { type Call, defineStore, type Fields, get, post, refuse } from '../server';

/** The poll that finds a queued property valued. */
export const valuationQueueStore = defineStore(() => ({ pollsNeeded: 3 }));

const typesByCategory: Record<number, number[]> = {
  [Category.Housing]: [10, 20],
  [Category.Commercial]: [310, 340, 350],
  [Category.LandPlot]: [210, 220, 225, 230, 235, 240, 280, 290],
};

/** Shops and warehouses are measured by another field than `Area`. */
const mainAreaFields: Record<number, string> = { 340: 'GroundFloorClosedArea', 350: 'WarehouseStoreArea' };

const counts = ['Room', 'LivingRoom', 'BathRoom', 'Age', 'FloorCount', 'FloorNumber', 'HeatType'];

function checkedProperty(body: Fields, userId: string): QueuedProperty {
  const type = body.number('Type');
  // Type 340 must have `GroundFloorClosedArea` above 0, while a type without an entry, such as 10,
  // needs `Area`.
  const areaField = mainAreaFields[type] ?? 'Area';
  if (!typesByCategory[body.number('PropertyCategory')]?.includes(type)) refuse(400, 'The category has no such type.');
  if (body.number(areaField) <= 0) refuse(400, `${areaField} must be above 0.`);
  if (body.text('CreatorId') !== userId) refuse(403, 'CreatorId must be the signed-in user.');
  // These reads, and those of the lists below, are made for the readers' checks alone. The values
  // are dropped, and the record takes the body as it was sent.
  for (const name of counts) body.optionalNumber(name);
  for (const name of ['Faces', 'Views', 'Possibilities', 'ContactIds']) body.numbers(name);

  const sent = body.as<QueuedProperty>('Latitude', 'Longitude');
  // The service keeps as numbers what a form may send as texts.
  const numbers = ['TotalOpenArea', 'OwnedShareArea', 'TotalShareArea'].filter((name) => name in sent);
  // The converted numbers are spread last to replace the sent texts. Names that were not sent are
  // filtered out above, so they stay absent and do not overwrite a stored value with 0.
  return { ...sent, ...Object.fromEntries(numbers.map((name) => [name, body.optionalNumber(name) ?? 0])) };
}

function store(call: Call): StoredProperty {
  const { body, state, user } = call;
  const sent = checkedProperty(body, user().id);
  const id = body.optionalNumber('Id');

  // Without an `Id` a new property is added, once its point is found in a district. With one, the
  // user's existing property is updated.
  if (id === undefined) {
    const point = { latitude: body.number('Latitude'), longitude: body.number('Longitude') };
    return addProperty(state, sent, placeAt(point, Level.District) ?? refuse(400, 'The point is not served.'));
  }
  const property = ownProperty(call, id);
  // Fields that were not sent keep their stored values. `Id` goes last, so it stays the number
  // that was looked up. The clone keeps the record from sharing nested lists with the request
  // body.
  property.record = { ...property.record, ...structuredClone(sent), Id: id };
  return property;
}

export const valuationQueueRoutes = [
  post('apiValuationUrl', '/valuationqueue', (call): ValuationQueueAnswer => {
    const property = store(call);
    // Set after an update too, so an edited property has to wait again for its valuation.
    property.pollsLeft = call.state(valuationQueueStore).pollsNeeded;
    return { PropertyId: property.record.Id, IsValuated: false };
  }),

  get('apiValuationUrl', '/valuationqueue', (call): ValuationQueueAnswer => {
    const property = ownProperty(call, call.query.number('propertyId'));
    // With 3 polls needed, the countdown goes 2, 1, 0, and the third poll values the property and
    // answers true. Later polls find 0, which is falsy, and do not value it again.
    if (property.pollsLeft && --property.pollsLeft === 0) valuate(property);
    return { PropertyId: property.record.Id, IsValuated: !property.pollsLeft };
  }),
];
