import type { ContactShareRequest, ReceivedContact } from '@/core/records/contact';
import { defineStore, type ReadState } from '../server';
import { sampleListings } from './listings';
import { seeded } from './random';
import { sampleAccounts } from './sampleAccounts';
import { daysAgo } from './time';

/** The counts are not stored: they follow from the properties and alerts that name the contact. */
export type StoredContact = Omit<ReceivedContact, 'Following' | 'PropertyCount' | 'AlertCount'> & {
  Id: number;
  UserId: string;
};

export interface SharedList extends Pick<ContactShareRequest, 'ContactId' | 'MainTitle' | 'ShowSellerAgent'> {
  SharedId: string;
  listingIds: number[];
  CreateDate: string;
}

/** Every account has this notification. It is about the account's first three contacts. */
export const CONTACT_NOTIFICATION_ID = 501;

const person = (Name: string, Surname: string, Phone1: string, Types: number[], rest: ReceivedContact = {}) => ({
  Name,
  Surname,
  Phone1,
  Phone2: null,
  Email: null,
  Note: null,
  RecordId: null,
  Types,
  ...rest,
});

/** Those with a `RecordId` are in the simulated device's address book; so is Burak, followed from another phone. */
const people = {
  ahmet: person('Ahmet', 'Demir', '+905324101101', [10], {
    RecordId: 'device-1',
    Phone2: '+902164101102',
    Email: 'ahmet.demir@example.com',
    Note: 'Looking for three rooms near the ferry. Call after six.',
  }),
  elif: person('Elif', 'Şahin', '+905334202202', [20], { RecordId: 'device-2', Email: 'elif.sahin@example.com' }),
  mehmet: person('Mehmet', 'Öztürk', '+905354303303', [20, 10, 50, 30, 60], {
    RecordId: 'device-3',
    Phone2: '+902124303304',
  }),
  zeynep: person('Zeynep', 'Arslan', '+905424404404', [40], { RecordId: 'device-4', Email: 'zeynep@example.org' }),
  can: person('Can', 'Koç', '+905054505505', [], { RecordId: 'device-5' }),
  lucia: person('Lucía', 'Fernández', '+34612345606', [10], { RecordId: 'device-6', Email: 'lucia@example.com' }),
  joao: person('João', 'Pereira', '+351912345607', [], { RecordId: 'device-7', Types: null }),
  burak: person('Burak', 'Çelik', '+905364808808', []),
  hakan: person('Hakan', 'Tunç', '+905396101010', [50], { Email: 'hakan.tunc@example.org' }),
};

type Person = keyof typeof people;

const { owner, agent, turkish } = sampleAccounts;

/** The administrator follows nobody, and so has yet to give the consent. */
const books: [userId: string, followed: Person[]][] = [
  [agent.id, ['ahmet', 'elif', 'mehmet', 'zeynep', 'can', 'lucia', 'joao', 'burak', 'hakan']],
  [owner.id, ['ahmet', 'zeynep', 'lucia', 'can']],
  [turkish.id, ['ahmet', 'elif', 'mehmet', 'can']],
];

const FIRST_ID = 3001;
const samples = books.flatMap(([UserId, followed]) => followed.map((name) => ({ UserId, name })));

/** The ids of those of the sample people whom an account follows, for sample properties, alerts and events. */
export function sampleContactIds(userId: string, ...names: Person[]): number[] {
  return samples.flatMap(({ UserId, name }, index) =>
    UserId === userId && names.includes(name) ? [FIRST_ID + index] : [],
  );
}

const contactsOfSampleProperties: Record<string, Person[]> = {
  'Bahariye Flat': ['ahmet', 'elif', 'mehmet'],
  'Levent Villa': ['mehmet'],
  'Plaza Office': ['mehmet', 'hakan'],
  'Moda Flat': ['ahmet', 'zeynep'],
  'Madrid Flat': ['lucia'],
  Yazlık: ['ahmet', 'elif'],
};

export const sampleContactIdsOf = (ownerId: string, propertyName: string) =>
  sampleContactIds(ownerId, ...(contactsOfSampleProperties[propertyName] ?? []));

/** Everybody's followed contacts. */
export const contactsStore = defineStore(() => ({
  contacts: samples.map(
    ({ UserId, name }, index): StoredContact => ({
      ...structuredClone(people[name]),
      Id: FIRST_ID + index,
      UserId,
      CreateDate: daysAgo(seeded('contact', index).integer(5, 300)),
    }),
  ),
  nextId: FIRST_ID + samples.length,
}));

export function contactsOf(state: ReadState, userId: string): StoredContact[] {
  return state(contactsStore).contacts.filter(({ UserId }) => UserId === userId);
}

/** The lists of listings that have been shared with contacts, oldest first. */
export const sharedListsStore = defineStore(() => {
  const ids = sampleListings(5).map(({ id }) => id);
  const sample = (ContactId: number, MainTitle: string, listingIds: number[], daysOld: number): SharedList => ({
    SharedId: seeded('shared list', ContactId, daysOld).uuid(),
    ContactId,
    MainTitle,
    ShowSellerAgent: true,
    listingIds,
    CreateDate: daysAgo(daysOld),
  });
  return books
    .flatMap(([userId]) => sampleContactIds(userId, 'ahmet'))
    .flatMap((id) => [sample(id, '', ids.slice(3, 4), 19), sample(id, 'Near the Ferry', ids.slice(0, 3), 4)]);
});
