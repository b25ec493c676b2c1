import type { BlogArticle } from '@/core/records/blog';
import { photoUrl } from '../media/pictureUrls';
import type { Instance } from '../server/call';
import { daysAgo } from './time';

/** In the order of the language codes: Turkish, English, Spanish, Portuguese. */
type Texts = [tr: string, en: string, es: string, pt: string];

const CITIES = [
  'İstanbul',
  'Madrid',
  'Lisboa',
  'İzmir',
  'Valencia',
  'Porto',
  'Ankara',
  'Málaga',
  'Faro',
  'Antalya',
  'Sevilla',
  'Braga',
  'Bursa',
  'Bilbao',
  'Coimbra',
  'Muğla',
];

const SERIES = [
  {
    slug: 'market',
    photo: 'apartment',
    name: ['Piyasa', 'Market', 'Mercado', 'Mercado'],
    title: [
      '%: konut fiyatları nereye gidiyor?',
      'Where are home prices heading in %?',
      '¿Hacia dónde van los precios en %?',
      '%: para onde vão os preços das casas?',
    ],
  },
  {
    slug: 'investing',
    photo: 'shop',
    name: ['Yatırım', 'Investing', 'Inversión', 'Investimento'],
    title: [
      '%: kira getirisi en yüksek beş semt',
      'Five neighbourhoods with the best yields in %',
      'Los cinco barrios más rentables de %',
      '%: os cinco bairros mais rentáveis',
    ],
  },
  {
    slug: 'selling',
    photo: 'villa',
    name: ['Satış', 'Selling', 'Venta', 'Venda'],
    title: [
      '%: evinizi doğru fiyata satmanın yolları',
      'How to price your home for a sale in %',
      'Cómo poner precio a tu vivienda en %',
      '%: como definir o preço da sua casa',
    ],
  },
  {
    slug: 'living',
    photo: 'interior',
    name: ['Yaşam', 'Living', 'Vivir', 'Viver'],
    title: [
      '%: taşınmadan önce bilmeniz gerekenler',
      'What to know before you move to %',
      'Qué saber antes de mudarte a %',
      '%: o que saber antes de se mudar',
    ],
  },
] satisfies { slug: string; photo: Parameters<typeof photoUrl>[1]; name: Texts; title: Texts }[];

const EXCERPT: Texts = [
  'Tek bir ilan az şey söyler; altı yıllık veri ise bölgenin hikâyesini anlatır.',
  'One listing says little; six years of figures tell the story of an area.',
  'Un solo anuncio dice poco; seis años de datos cuentan la historia de una zona.',
  'Um só anúncio diz pouco; seis anos de dados contam a história de uma zona.',
];

const PARAGRAPH: Texts = [
  'Bu bir örnek yazıdır. Önce metrekare fiyatına, sonra ilanların ne kadar süre yayında kaldığına bakın. Fiyatlar yükselirken satış süresi kısalıyorsa talep gerçektir.',
  'This is a sample article. Look first at the price for each square metre, then at how long listings stay on the market. When prices rise while sales get quicker, the demand is real.',
  'Este es un artículo de muestra. Fíjate primero en el precio por metro cuadrado y después en cuánto duran los anuncios. Si los precios suben y se vende antes, la demanda es real.',
  'Este é um artigo de exemplo. Veja primeiro o preço por metro quadrado e depois quanto tempo duram os anúncios. Se os preços sobem e se vende mais depressa, a procura é real.',
];

const textIn = (language: number, texts: Texts) => texts[language - 1] ?? texts[1];

export function categoriesIn(language: number) {
  return SERIES.map(({ slug, name }) => ({ details: [{ slug, name: textIn(language, name) }] }));
}

/** Newest first. An article's name begins with its category's slug. */
export function articlesIn(language: number, host: Instance) {
  const paragraph = `<p>${textIn(language, PARAGRAPH)}</p>`;
  const link = (path: string, text: string) => `<p><a href="${host.origins.site}/en/${path}">${text}</a></p>`;

  return CITIES.flatMap((_, round) =>
    SERIES.map(({ slug, photo, name, title }, place) => {
      const id = round * SERIES.length + place + 1;
      const city = CITIES[(round + place * 5) % CITIES.length] ?? '';
      const content = [
        paragraph,
        `<h2>${textIn(language, name)}: ${city}</h2>`,
        `<img src="${photoUrl(host.settings, 'field', id)}" width="100%" alt="">`,
        paragraph.repeat(3),
        link('analysis/turkey/istanbul/portfolio', 'İstanbul'),
      ].join('');
      const detail = {
        name: `${slug}-${id}`,
        title: textIn(language, title).replace('%', city),
        excerpt: textIn(language, EXCERPT),
        featuredPhoto: photoUrl(host.settings, photo, id),
        content,
      };
      return { id, lastEditDate: daysAgo(id * 3), details: [detail] } satisfies BlogArticle;
    }),
  );
}
