/*
 * Makes up planning notices for the Turkish district at a point and returns the requested slice of
 * them. Nothing is stored: `noticesOf` builds the whole set anew for each request from a generator
 * seeded with the district's id. Pages therefore fit together and ids stay the same from one
 * request to the next.
 */
import { seeded } from '../data/random';
import { Country, Level, type Place, placeAt, placeFields } from '../geography';
import { post, refuse } from '../server';

const subjects = {
  imar: [
    '1/1000 ölçekli uygulama imar planı değişikliği bir ay süreyle askıya çıkarılmıştır.',
    '1/5000 ölçekli nazım imar planı revizyonu onaylanmıştır.',
    'imar planı notlarında çekme mesafelerine ilişkin değişiklik yapılmıştır.',
  ],
  encümen: [
    'ifraz ve tevhit işlemi encümen kararıyla uygun bulunmuştur.',
    'yola terk işlemine ilişkin encümen kararı ilan olunur.',
    'kamulaştırma yapılmasına dair encümen kararı alınmıştır.',
  ],
};

/**
 * Own keys only, so that a term such as "toString" is not taken for a kind.
 */
const isKind = (term: string): term is keyof typeof subjects => Object.hasOwn(subjects, term);

/** Two pages and a part of a third, of which three in five are about zoning. */
function noticesOf(district: Place) {
  const random = seeded('legal notices', district.id);
  const { CountyName, DistrictName } = placeFields(district);

  return Array.from({ length: random.integer(22, 28) }, (_, position) => {
    // Positions 0 to 2 of each five are `imar`, 3 and 4 `encümen`.
    const kind = position % 5 < 3 ? 'imar' : 'encümen';
    const plot = `${random.integer(100, 2900)} ada ${position + 1} parselde`;
    return {
      id: `${district.id}-${position + 1}`,
      kind,
      summary: `<p>${CountyName} ilçesi, ${DistrictName} Mahallesi, ${plot} ${random.pick(subjects[kind])}</p>\r\n`,
    };
  });
}

export const legalNoticeRoutes = [
  post('apiUrl', '/legalquery', ({ body, user, settings }) => {
    user();
    body.optionalNumber('GeoBuffer');
    const [start, end, term] = [body.number('StartIndex'), body.number('EndIndex'), body.optionalText('FilterTerm')];
    if (term !== undefined && !isKind(term)) refuse(400, `There are no notices of the kind ${term}.`);

    const district = placeAt({ latitude: body.number('Lat'), longitude: body.number('Lon') }, Level.District);
    // A point outside every district, or in another country, has no notices; that is not an error.
    if (!district || placeFields(district).CountryId !== Country.Turkey) return [];

    const site = settings.websiteUrl.replace(/^https?/, '');
    // Filtering comes before slicing, so the indexes count notices of the requested kind. The end
    // is exclusive: 0 and 10 give the first ten.
    return noticesOf(district)
      .filter(({ kind }) => !term || kind === term)
      .slice(start, end)
      .map(({ id, summary }) => ({ Summary: summary, AdditionalValues: { UNC: `${site}/duyuru/${id}` } }));
  }),
];
