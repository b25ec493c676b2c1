import type { Levels } from '../reference';
import type { ComparableRecord } from './listing';

/** One conversation with the assistant, as the service keeps it. */
export interface ChatThreadRecord {
  /** `sortThreads` drops a thread that comes without an id. */
  thread_id: string;
  title?: string | null;
  /** UTC. */
  update_date?: string | null;
  message_count?: number | null;
}

/** The answer of `ai.history`. */
export interface ChatHistoryRecord {
  threads?: ChatThreadRecord[] | null;
}

interface WidgetListing extends Partial<Omit<ComparableRecord, 'PropertyType'>> {
  PropertyType?: number | string | null;
  /** In years. */
  Amortization?: number | null;
  /** In percent. */
  Yield?: number | null;
}

/** One card of an answer. `type` says which of the other fields it has. */
export interface ChatWidget {
  /** "valuation", "trend", "demographics", "location", "agents", "comparable", "support", or a kind yet to come. */
  type: string;
  /** The name of a valuation or an agent. */
  name?: string | null;
  /** The picture of a valuation or a listing. */
  image?: string | null;
  /** The pin of a region or a location. */
  latitude?: number | null;
  longitude?: number | null;
  address?: string | null;

  PropertyId?: number | null;

  countryId?: number | null;
  cityId?: number | null;
  countyId?: number | null;
  districtId?: number | null;
  level?: Levels | null;
  countryName?: string | null;
  cityName?: string | null;
  countyName?: string | null;
  districtName?: string | null;

  /** The agent's user id. */
  id?: string | null;
  surname?: string | null;
  AvatarUrl?: string | null;
  /** In days. */
  allMarketingTime?: number | null;
  all_Sale_Median?: number | null;
  currencyId?: number | null;

  title?: string | null;
  /** For a square metre, in the listing's currency. */
  unitPrice?: number | null;
  update_date?: string | null;
  /** The listing. On the card of a trend, `result` has only `PropertyCategory` and `PropertyType`. */
  result?: WidgetListing | null;
}

/** A message of a stored thread. */
export interface ChatHistoryMessage {
  /** "assistant" for an answer; anything else is the user's. */
  role?: string | null;
  content?: string | null;
  widgets?: ChatWidget[] | null;
}

/** A piece of an answer. Each event of the answer's stream is a list with a chunk as its first element. */
export interface ChatStreamChunk {
  /** The next piece of the text, or the end marker. */
  assistant?: string;
  widgets?: ChatWidget[];
  version?: string;
  thread_id?: string;
}

/** The body of `ai.send`. A level that the map has not reached has the id 0 and an empty name. */
export interface ChatRequest {
  user_id: string;
  /** An empty id starts a new thread. */
  thread_id: string;
  country: number;
  countryName: string;
  city: number;
  cityName: string;
  county: number;
  countyName: string;
  district: number;
  districtName: string;
  /** Where the device is. */
  latitude: number;
  longitude: number;
  address: string;
  language: number;
  currency: number;
  level: Levels | undefined;
  /** The point chosen on the map. */
  selectedLatitude: number;
  selectedLongitude: number;
  selectedAddress?: string;
  user_message: string;
}
