import { agentsIn } from '../data/agents';
import { propertiesOf } from '../data/properties';
import { seeded } from '../data/random';
import { addressLinesOf, Level, matchesText, placeFields, randomPlaceIn, samplePlace } from '../geography';
import { type Call, get, post, refuse } from '../server';

const searchedPlaces = ['kadikoy', 'besiktas', 'cankaya', 'konak', 'madrid', 'lisboa'] as const;

/** Among the agents of the sample districts. The name of a place finds only its first one. */
function searchAgents(call: Call) {
  const keyword = call.query.optionalText('keyword') ?? '';
  const Results = searchedPlaces.flatMap((name) => {
    const district = samplePlace(name);
    const place = placeFields(district);
    return agentsIn(call, district)
      .filter(({ name, surName, officeName }, index) =>
        matchesText(keyword, name, surName, officeName, ...(index === 0 ? [place.DistrictName, place.CountyName] : [])),
      )
      .map(({ id, name, surName, officeName }) => ({
        Id: id,
        Name: name,
        Surname: surName,
        OfficeName: officeName,
        ...place,
        CenterLat: district.center.latitude,
        CenterLon: district.center.longitude,
      }));
  });
  return { Results, TotalCount: Results.length };
}

export const searchRoutes = [
  get('appUrl', '/realtorregions/agentsearch', searchAgents),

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
