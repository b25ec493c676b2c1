import { Country, childrenOf, isWithin, Level, type Place, placeByIds, samplePlace } from '../geography';
import type { Ground } from '../server/call';
import { type Account, findAccount } from './accounts';
import { type Agent, drawAgent } from './agent/draw';
import { agentCount } from './headcount';
import { pricePerSquareMetre } from './prices';
import { seeded } from './random';
import { sampleAccounts } from './sampleAccounts';

export { certificatesOf } from './agent/certificates';
export { type AgentComment, CommentStatus, commentsOf, commentsStore, drawComments } from './agent/comments';
export type { Agent } from './agent/draw';
export { agentDetail, agentRow } from './agent/records';
export { agentCount } from './headcount';

/** As many as the app ever pages through. */
const MOST_LISTED = 400;

// Agents are not stored. Each district has a number of seats, and an id ends in its seat and its district. So every
// place has agents, and an id alone brings its agent back. The sample account has the first seat in Caferağa.
const sampleHome = () => samplePlace('kadikoy');

function idOfSeat(district: Place, seat: number): string {
  if (seat === 0 && district === sampleHome()) return sampleAccounts.agent.id;
  const head = seeded('agent id', district.id, seat).uuid().slice(0, 20);
  return `${head}${String(seat).padStart(3, '0')}-${String(district.id).padStart(12, '0')}`;
}

function districtById(districtId: number): Place | undefined {
  const countyId = Math.floor(districtId / 100);
  const cityId = Math.floor(countyId / 1000);
  const countryId = [Country.Turkey, Country.Turkey, Country.Spain, Country.Portugal][Math.floor(cityId / 100)];
  return countryId && cityId ? placeByIds({ countryId, cityId, countyId, districtId }) : undefined;
}

/** Every account has a public page, which follows its profile. Only the sample agent's has regions. */
function agentOfAccount({ settings }: Ground, { id, information }: Account): Agent {
  const { profile } = information;
  const seated = id === sampleAccounts.agent.id ? drawAgent(settings, id, sampleHome(), 0) : undefined;
  return {
    regions: [],
    shares: {},
    hasRocket: false,
    ...seated,
    id,
    name: profile.name,
    surName: profile.surName,
    officeName: profile.officeName ?? '',
    avatarUrl: profile.avatarUrl ?? null,
    logoUrl: profile.logoUrl ?? '',
    phone: information.phoneNumber ?? '',
    sharesPhone: information.sharePhone ?? false,
    isListed: profile.shareProfile ?? false,
    texts: profile.aboutDetails ?? [],
  };
}

function seatedAgent(ground: Ground, district: Place, seat: number): Agent {
  const id = idOfSeat(district, seat);
  const account = findAccount(ground.state, id);
  return account ? agentOfAccount(ground, account) : drawAgent(ground.settings, id, district, seat);
}

/** `undefined` for an id that nobody has. */
export function agentById(ground: Ground, id: string): Agent | undefined {
  const account = findAccount(ground.state, id);
  if (account) return agentOfAccount(ground, account);

  const [, seat, districtId] = id.match(/(\d{3})-(\d{12})$/)?.map(Number) ?? [];
  const district = districtId ? districtById(districtId) : undefined;
  const isSeated = district && seat !== undefined && seat < agentCount(district) && idOfSeat(district, seat) === id;
  return isSeated ? seatedAgent(ground, district, seat) : undefined;
}

/** The districts whose agents a place lists: all of a county's, and those of a larger place's dearest parts. */
function listedDistricts(place: Place, wanted: number): Place[] {
  if (place.level === Level.District) return [place];
  const parts = place.level === Level.World ? childrenOf(place).filter(agentCount) : [...childrenOf(place)];
  if (place.level === Level.County) return parts;

  const rank = (part: Place) => (isWithin(sampleHome(), part) ? Number.MAX_SAFE_INTEGER : pricePerSquareMetre(part));
  const districts: Place[] = [];
  for (const [index, part] of parts.sort((a, b) => rank(b) - rank(a)).entries()) {
    const held = districts.reduce((sum, district) => sum + agentCount(district), 0);
    if (index >= 2 && held >= wanted) break;
    districts.push(...listedDistricts(part, wanted / 2));
  }
  return districts;
}

/** Everyone listed in a district or a county; of a larger place, at least as many as the app can show. */
export function agentsIn(ground: Ground, place: Place): Agent[] {
  return listedDistricts(place, MOST_LISTED)
    .flatMap((district) =>
      Array.from({ length: agentCount(district) }, (_, seat) => seatedAgent(ground, district, seat)),
    )
    .filter(({ isListed }) => isListed);
}
