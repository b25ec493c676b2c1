import type { AboutDetail } from '@/core/records/user';
import { Country, childrenOf, type Place, type Point, placeFields, pointsIn } from '../../geography';
import { avatarUrl, logoUrl } from '../../media/pictureUrls';
import type { AppSettings } from '../../server/bases';
import { type Random, seeded } from '../random';
import { type Locals, locals, profileTexts } from './wording';

export interface WorkRegion {
  district: Place;
  center: Point;
  isDrawnByHand: boolean;
}

/** What an agent does, as against who they are. */
interface Practice {
  /** The home district comes first. None for a user who is no agent. */
  regions: WorkRegion[];
  /** The share of each `PropertyCategory` in the agent's listings. */
  shares: Record<number, number>;
  hasRocket: boolean;
}

export interface Agent extends Practice {
  id: string;
  name: string;
  surName: string;
  officeName: string;
  avatarUrl: string | null;
  logoUrl: string;
  phone: string;
  sharesPhone: boolean;
  isListed: boolean;
  texts: AboutDetail[];
}

export function localsOf(place: Place): Locals {
  const { CountryId } = placeFields(place);
  return locals[Object.values(Country).find((id) => id === CountryId) ?? Country.Turkey];
}

export function drawPerson(people: Locals, random: Random) {
  const sitter = random.pick(['woman', 'man'] as const);
  const name = random.pick(sitter === 'woman' ? people.women : people.men);
  return { sitter, name, surName: random.pick(people.surnames) };
}

// biome-ignore format: a table
const portfolios = [
  { 1: 1, 2: 0, 3: 0 }, { 1: 0.8, 2: 0.2, 3: 0 }, { 1: 0.7, 2: 0.2, 3: 0.1 }, { 1: 0.6, 2: 0, 3: 0.4 },
  { 1: 0.3, 2: 0.7, 3: 0 }, { 1: 0.2, 2: 0.1, 3: 0.7 },
];

function drawRegion(district: Place, isDrawnByHand: boolean, random: Random): WorkRegion {
  return { district, center: pointsIn(district, 1, random)[0] ?? district.center, isDrawnByHand };
}

/** A district's first agent has everything that a profile can show. */
export function drawAgent(settings: AppSettings, id: string, home: Place, seat: number): Agent {
  const random = seeded('agent', home.id, seat);
  const likely = (probability: number) => random.chance(probability) || seat === 0;
  const people = localsOf(home);
  const { sitter, name, surName } = drawPerson(people, random);
  const officeName = random.pick(people.offices);
  const hasRocket = likely(0.06);
  const [second, third] = random.shuffle(childrenOf(home.parent ?? home).filter((district) => district !== home));
  const texts = profileTexts(placeFields(home).CountyName, random.integer(3, 22));

  return {
    id,
    name,
    surName,
    officeName,
    avatarUrl: likely(0.9) ? avatarUrl(settings, sitter, id) : null,
    logoUrl: likely(0.7) ? logoUrl(settings, officeName) : '',
    phone: `${people.dialCode}${random.integer(1_000_000, 9_999_999)}`,
    sharesPhone: likely(0.85),
    isListed: true,
    texts: likely(0.7) ? texts : [],
    hasRocket,
    shares: seat === 0 ? { 1: 0.7, 2: 0.2, 3: 0.1 } : random.pick(portfolios),
    regions: [
      drawRegion(home, false, random),
      // The rocket lets an agent choose a further region.
      ...(third && hasRocket ? [drawRegion(third, true, random)] : []),
      ...(second && likely(0.5) ? [drawRegion(second, false, random)] : []),
    ],
  };
}
