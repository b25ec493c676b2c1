/*
 * Serves ranked lists of agents, their details, listings and certificates, and checks a phone
 * number against an agent's own. Both list routes filter agents by place and category, turn them
 * into rows and sort those by the measure that meritOf returns. Certificates are drawn on request
 * from the names in the address alone, as a picture or a PDF.
 */
import type { AgentComparablesAnswer, AgentListAnswer, AgentRecord } from '@/core/records/agent';
import { type Agent, agentById, agentCount, agentDetail, agentRow, agentsIn, certificatesOf } from '../data/agents';
import { listingsAround } from '../data/listings';
import { requiredProperty } from '../data/properties';
import { seeded } from '../data/random';
import { ancestorAt, isWithin, Level, requestedPlace } from '../geography';
import { drawCertificate } from '../media/certificate';
import { makePdf } from '../media/pdf';
import { fileResponse, svgResponse } from '../media/responses';
import { type Call, get, post, refuse } from '../server';

/**
 * The index is the category number, and the name becomes part of a row's field name, as in
 * HouseMarketingTime, so neither order nor spelling is free.
 */
const kindFields = ['All', 'House', 'Commercial', 'Land'] as const;

/** By `Sort`: the higher, the earlier. */
function meritOf(sort: number, category: number): (row: AgentRecord) => number {
  const kind = kindFields[category] ?? refuse(400, `There is no category ${category}.`);
  const score = ({ UserScore }: AgentRecord) => UserScore ?? 0;
  const comments = ({ UserCommentCount }: AgentRecord) => UserCommentCount ?? 0;
  // The logarithm flattens the number of comments: none add 0, 10 add about 2.4 and 100 about 4.6,
  // so many comments do not drown the score.
  const standing = (row: AgentRecord) => score(row) + Math.log1p(comments(row));

  const merits: Record<number, (row: AgentRecord) => number> = {
    // The 100 lifts agents with a rocket above the rest: a score of 4.5 with 100 comments stands
    // at only about 9.1. Among themselves they keep the order of their standing.
    1: (row) => standing(row) + (row.HasListingRocket ? 100 : 0),
    2: standing,
    3: score,
    // Negated because the higher value comes first: a time of 30 gives -30 and goes before 60 with
    // -60.
    4: (row) => -(row[`${kind}MarketingTime`] ?? 0),
    // The field for all kinds is All_Sale_Median, without a second kind in its name, so it can't
    // come from the pattern of the others.
    5: (row) => row[kind === 'All' ? 'All_Sale_Median' : (`All_${kind}_Sale_Median` as const)] ?? 0,
    7: comments,
  };
  return merits[sort] ?? refuse(400, `There is no order ${sort}.`);
}

function listAgents(call: Call): AgentListAnswer {
  const { query } = call;
  query.require('Language', 'OrderByPhoto');
  const [category, page, size] = [
    query.number('categoryId'),
    query.number('activePageNumber'),
    query.number('itemSize'),
  ];
  // Chosen before the place is looked at, so an unknown order or category is refused even where
  // the list would be empty.
  const merit = meritOf(query.number('Sort'), category);
  const place = requestedPlace(query);

  // Without a place the list is empty and the total 0.
  const everyone = place ? agentsIn(call, place) : [];
  const rows = everyone
    .filter(({ shares }) => category === 0 || shares[category])
    .map((agent) => agentRow(call, agent))
    .sort((a, b) => merit(b) - merit(a));
  // A large place lists only its dearest parts, which stand for the rest.
  const isSample = place && place.level !== Level.District && place.level !== Level.County;
  // Scales the agents of the whole place by the part of the sample that passed the filter: 1200
  // agents with 80 of 200 rows left give 480. The 1 avoids dividing by zero when the sample is
  // empty.
  const total = isSample ? Math.round((agentCount(place) * rows.length) / (everyone.length || 1)) : rows.length;

  return { TotalCount: total, Results: rows.slice((page - 1) * size, page * size), Category: category };
}

function recentListings({ id, regions, shares }: Agent): AgentComparablesAnswer {
  // Seeded with the agent's id; the shuffles and the number of sales share this source, so their
  // order matters.
  const random = seeded('agent listings', id);
  // Filtering comes after the shuffle and the cut comes last, so a region gives up to 7 fitting
  // listings, not 7 candidates.
  const listings = regions.flatMap(({ district, center }) =>
    random
      .shuffle(listingsAround(center, 300))
      .filter((listing) => isWithin(listing.district, district) && shares[listing.type.category])
      .slice(0, 7),
  );
  const sales = random.integer(8, 30);
  // 20 sales and a share of 0.4 give 8; a missing share gives 0. Each count is rounded alone, so
  // the three need not add up to the sales.
  const countOf = (category: number) => Math.round(sales * (shares[category] ?? 0));

  return {
    features: listings.map(({ point, type }) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [point.longitude, point.latitude] },
      properties: { PropertyTypeId: type.id },
    })),
    count: { TotalHouseCount: countOf(1), TotalCommercialCount: countOf(2), TotalLandCount: countOf(3) },
  };
}

export const agentRoutes = [
  get('appUrl', '/RealtorRegions/GetAgentList', listAgents),

  get('apiUrl', '/RealtorRegions/SuggestedAgentListForValuation', (call): AgentListAnswer => {
    const query = call.query.require('activePageNumber', 'radius', 'value');
    const { record, place } = requiredProperty(call.state, query.number('propertyId'));
    const category = record.PropertyCategory ?? 0;
    const merit = meritOf(query.number('Sort'), category);
    // Searches the whole district around the property, or its own place if no district is found.
    // The property's creator is left out below.
    const rows = agentsIn(call, ancestorAt(place, Level.District) ?? place)
      .filter(({ id, shares }) => id !== record.CreatorId && shares[category])
      .map((agent) => agentRow(call, agent))
      .sort((a, b) => merit(b) - merit(a));
    return { TotalCount: rows.length, Results: rows.slice(0, query.number('itemSize')) };
  }),

  get('appUrl', '/RealtorRegions/GetAgentDetail', (call) => {
    const language = call.query.number('Language');
    const agent = agentById(call, call.query.text('Id'));
    // An unlisted agent is shown only if the query's UserId is that agent's id. Otherwise the
    // answer is an empty list, not a refusal.
    const isShown = agent && (agent.isListed || agent.id === call.query.optionalText('UserId'));
    return { Results: isShown ? [agentDetail(call, agent, language)] : [] };
  }),

  get('appUrl', '/RealtorRegions/GetComparablesForAgentDetail', (call) => {
    const agent = agentById(call, call.query.text('userId'));
    // Spreading undefined adds nothing, so an unknown agent gives an empty collection. For a known
    // one the listings replace the empty features and the counts are added.
    return JSON.stringify({ type: 'FeatureCollection', features: [], ...(agent && recentListings(agent)) });
  }),

  post('apiV3Url', '/userviewing/phoneviewing', (call) => {
    call.user();
    const agent = agentById(call, call.body.record('userId').text('value'));
    // An unknown agent has no phone to equal the one sent and is refused in the same way.
    if (agent?.phone !== call.body.text('Phone')) refuse(400, "This is not the agent's number.");
    return { result: true };
  }),

  get('apiV3Url', '/users/getcertificatesbyuserid', (call) => {
    const userId = call.query.text('userId');
    const agent = agentById(call, userId);
    return { userId: { value: userId }, certificates: agent ? certificatesOf(call, agent) : [] };
  }),

  get('imagesUrl', '/certificates/:holder/:file', async ({ param }) => {
    const [holder, title] = [param('holder'), param('file').replace(/\.\w+$/, '')];
    // Any ending but .pdf gets the SVG picture. The title has already lost its ending:
    // "Valuation.pdf" is headed "Valuation".
    if (!param('file').endsWith('.pdf')) return svgResponse(drawCertificate(title, holder));
    // `satisfies` keeps the row a pair, as makePdf demands; a plain array would be inferred as
    // string[].
    const sections = [{ heading: 'Certificate', rows: [['Awarded to', holder] satisfies [string, string]] }];
    return fileResponse(await makePdf({ title, sections }), 'application/pdf');
  }),
];
