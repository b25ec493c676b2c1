import { agentRow, agentsStore } from '../data/agents';
import { propertiesOf } from '../data/properties';
import { seeded } from '../data/random';
import { addressLinesOf, Level, matchesText, randomPlaceIn, samplePlace } from '../geography';
import { get, post, refuse } from '../server';

export const searchRoutes = [
  get('appUrl', '/realtorregions/agentsearch', ({ query, state }) => {
    const keyword = query.optionalText('keyword') ?? '';
    const Results = state(agentsStore)
      .map(agentRow)
      .filter((row) => matchesText(keyword, row.Name, row.Surname, row.OfficeName, row.DistrictName, row.CountyName));
    return { Results, TotalCount: Results.length };
  }),

  // A visitor has no valuations.
  post('apiUrl', '/tasinmazliste', ({ body, state, user }) => {
    body.require('ActivePageNumber', 'DataLevel', 'OrderBy', 'Sort');
    const userId = body.optionalText('UserId');
    if (userId && userId !== user().id) refuse(403, 'These are not your valuations.');

    const text = body.optionalText('Search') ?? '';
    const found = (userId ? propertiesOf(state, userId) : [])
      .map(({ record }) => record)
      .filter(({ Name, Address }) => matchesText(text, Name ?? '', Address ?? ''));
    return { Properties: found.slice(0, body.number('ItemSize')), TotalCount: found.length };
  }),

  // Every code of ten digits is a door in Caferağa.
  get('appUrl', '/uavt', ({ query }) => {
    const code = query.optionalText('id') ?? '';
    if (!/^\d{10}$/.test(code)) return { Location: null };

    const door = randomPlaceIn(samplePlace('kadikoy'), Level.Parcel, seeded('address code', code));
    return { Location: { Address: addressLinesOf(door).join(', ') } };
  }),
];
