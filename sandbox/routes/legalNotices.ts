import { seeded } from '../data/random';
import { Country, Level, type Place, placeAt, placeFields } from '../geography';
import { post, refuse } from '../server';

const subjects = {
  imar: [
    '1/1000 ölçekli uygulama <b>imar</b> planı değişikliği bir ay süreyle askıya çıkarılmıştır.',
    '1/5000 ölçekli nazım <b>imar</b> planı revizyonu onaylanmıştır.',
    '<b>imar</b> planı notlarında çekme mesafelerine ilişkin değişiklik yapılmıştır.',
  ],
  encümen: [
    'ifraz ve tevhit işlemi <b>encümen</b> kararıyla uygun bulunmuştur.',
    'yola terk işlemine ilişkin <b>encümen</b> kararı ilan olunur.',
    'kamulaştırma yapılmasına dair <b>encümen</b> kararı alınmıştır.',
  ],
};

const isKind = (term: string): term is keyof typeof subjects => Object.hasOwn(subjects, term);

/** Two pages and a part of a third, of which three in five are about zoning. */
function noticesOf(district: Place) {
  const random = seeded('legal notices', district.id);
  const { CountyName, DistrictName } = placeFields(district);

  return Array.from({ length: random.integer(22, 28) }, (_, position) => {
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
    if (!district || placeFields(district).CountryId !== Country.Turkey) return [];

    const site = settings.websiteUrl.replace(/^https?/, '');
    return noticesOf(district)
      .filter(({ kind }) => !term || kind === term)
      .slice(start, end)
      .map(({ id, summary }) => ({ Summary: summary, AdditionalValues: { UNC: `${site}/duyuru/${id}` } }));
  }),
];
