/*
 * Keeps all users' properties in one store and offers lookup, the ownership check, adding and
 * valuation on top of it. Samples and newly sent properties become records along one path, which
 * fills in the place fields, an id and empty results. A valuation then writes its results into
 * that same stored object. The lookups hand out the stored objects themselves, so whatever a
 * caller changes on one is changed in the store.
 */
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import { Level, type Place, placeFields, randomPlaceIn, samplePlace, streetAddressOf } from '../geography';
import { photoUrl } from '../media/pictureUrls';
import { type Call, defineStore, type ReadState, refuse } from '../server';
import { sampleContactIdsOf } from './contacts';
import { seeded } from './random';
import { type SampleProperty, sampleAttachments, samplePortfolios } from './sampleProperties';
import { daysAgo } from './time';
import { type RunOptions, type StoredValuation, valuationsOf } from './valuations';

export interface StoredProperty {
  record: PropertyRecord;
  /** The district or a place within it. Prices are taken there. */
  place: Place;
  /** The results of the latest run; none before the first. */
  valuations: StoredValuation[];
  /** The summary of every run, the latest last. */
  history: StoredValuation[];
  /** While it is in the queue: the polls to go until it is valued. */
  pollsLeft?: number;
}

/** Of the sample owner's flat in Moda. */
export const FIRST_PROPERTY_ID = 7001;

/** Everybody's properties. `record.CreatorId` names the owner. */
export const propertiesStore = defineStore((_state, settings) => {
  // Flattening first gives one running index across all owners, and the ids follow from it. A
  // sample inserted in the middle shifts every later id, and with it the parcel that is drawn from
  // that id.
  const samples = samplePortfolios().flatMap(([ownerId, portfolio]) =>
    portfolio.map((sample) => ({ ownerId, sample })),
  );
  const properties = samples.map(({ ownerId, sample }, index) =>
    fromSample(FIRST_PROPERTY_ID + index, ownerId, sample),
  );
  for (const [index, { record }] of properties.entries()) {
    // Notes and photos are matched by name alone, so a renamed sample loses them without an error
    // and falls back to null for both.
    const { note = null, photos } = sampleAttachments[record.Name ?? ''] ?? {};
    record.Note = note;
    record.Files = photos ? JSON.stringify(photos.map((kind, at) => photoUrl(settings, kind, `${index}-${at}`))) : null;
  }
  return { properties, nextId: FIRST_PROPERTY_ID + properties.length };
});

export function propertyById(state: ReadState, id: number): StoredProperty | undefined {
  return state(propertiesStore).properties.find(({ record }) => record.Id === id);
}

export function propertiesOf(state: ReadState, userId: string): StoredProperty[] {
  return state(propertiesStore).properties.filter(({ record }) => record.CreatorId === userId);
}

/** For whoever has its link. */
export function requiredProperty(state: ReadState, id: number): StoredProperty {
  return propertyById(state, id) ?? refuse(404, 'There is no such property.');
}

/**
 * Checks existence before ownership: an unknown id ends in 404, somebody else's property in 403.
 */
export function ownProperty({ state, user }: Call, id: number): StoredProperty {
  const property = requiredProperty(state, id);
  return property.record.CreatorId === user().id ? property : refuse(403, 'The property is not yours.');
}

/** Stores a property that has no value yet. */
export function addProperty(state: ReadState, sent: QueuedProperty, place: Place): StoredProperty {
  const store = state(propertiesStore);
  const property = newProperty(store.nextId++, sent, place, 0);
  store.properties.push(property);
  return property;
}

/** Runs the valuation on the record as it now is. */
export function valuate(property: StoredProperty, options: Omit<RunOptions, 'run'> = {}): void {
  const { record, place, history } = property;
  // The run number comes from the length of the history, so the first run is 1 and this line must
  // stay ahead of the push below.
  property.valuations = valuationsOf(record, place, { ...options, run: history.length + 1 });
  // Only the first result, the summary, enters the history, and as a copy, so that later changes
  // to its fields in `valuations` leave the history alone.
  history.push(...property.valuations.slice(0, 1).map((summary) => ({ ...summary })));
  record.IsValuated = true;
}

function newProperty(Id: number, sent: Omit<QueuedProperty, 'Id'>, place: Place, daysOld: number): StoredProperty {
  // The order of the spreads matters: the place's fields win over those sent, and the fixed fields
  // below win over both. The deep clone is needed because samples of one kind share a single
  // features object with its arrays.
  const record: PropertyRecord = {
    ...structuredClone(sent),
    ...placeFields(place),
    Id,
    CreateDate: daysAgo(daysOld),
    IsValuated: false,
    Note: null,
    Files: null,
    ValuationPeriod: null,
  };
  return { record, place, valuations: [], history: [] };
}

function fromSample(id: number, ownerId: string, sample: SampleProperty): StoredProperty {
  const { name, near, features, valuedDaysAgo, isInconclusive } = sample;
  const parcel = randomPlaceIn(samplePlace(near), Level.Parcel, seeded('property', id));
  const { DistrictName, CountyName, CityName } = placeFields(parcel);
  // The record is dated to its oldest valuation, so "Moda Flat" was created 335 days ago. Without
  // valuations it dates from today.
  const daysOld = valuedDaysAgo[0] ?? 0;
  const sent = {
    ...features,
    Name: name,
    Address: `${streetAddressOf(parcel)}, ${DistrictName}, ${CountyName}, ${CityName}`,
    Latitude: Number(parcel.center.latitude.toFixed(6)),
    Longitude: Number(parcel.center.longitude.toFixed(6)),
    CreatorId: ownerId,
    ContactIds: sampleContactIdsOf(ownerId, name),
    HasStatementValue: false,
    SalesStatementDate: daysAgo(daysOld),
  };

  const property = newProperty(id, sent, parcel, daysOld);
  // Runs go from oldest to latest, because each one replaces `valuations` and the last must
  // remain.
  for (const daysBack of valuedDaysAgo) valuate(property, { daysBack, isInconclusive });
  return property;
}
