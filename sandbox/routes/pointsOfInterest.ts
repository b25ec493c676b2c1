import { seeded } from '../data/random';
import { Country, placeByIds } from '../geography';
import { post, refuse } from '../server';

/** By sub-category. Each list ends with a brand that the app doesn't count. */
const iberianBrands: Record<number, number[]> = {
  960: [1032, 1265, 1606, 1329, 2152, 2156, 7001],
  990: [653, 965, 1739, 7002],
  1020: [1443, 2100, 1617, 7003],
};

export const poiRoutes = [
  post('appUrl', '/poi', ({ body, requireCaptcha }) => {
    requireCaptcha();
    requireCaptcha(body.text('captcha'));
    body.require('Lat', 'Long', 'Level');
    const countryId = body.number('CountryId');
    const place = placeByIds({
      countryId,
      cityId: body.number('CityId'),
      countyId: body.optionalNumber('CountyId'),
      districtId: body.optionalNumber('DistrictId'),
    });
    if (!place) refuse(404, 'There is no such place.');

    const found = new Map<string, { BrandId: number }[]>();
    for (const search of body.records('MultipleSearch')) {
      const [kind, brand] = [search.require('MainCategoryId').number('SubCategoryId'), search.optionalText('Brand')];
      // Brand names are Turkish, and find nothing elsewhere.
      if (brand && countryId !== Country.Turkey) continue;
      const random = seeded('points of interest', place.level, place.id, kind, brand ?? '');
      const count = brand ? random.integer(1, 9) : random.integer(6, 28);
      found.set(
        `${kind} ${brand}`,
        Array.from({ length: count }, () => ({ BrandId: random.pick(iberianBrands[kind] ?? [7000]) })),
      );
    }

    const Data = [...found.values()].flat();
    return { TotalCount: Data.length, Data };
  }),
];
