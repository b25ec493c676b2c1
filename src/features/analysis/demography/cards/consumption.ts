import { decimalToInteger } from '@/core/format';
import type { TextKey } from '@/locales';
import { type CardsOf, type Categories, wholePercentOf } from './sheet';

const expenses: Categories = [
  ['Gıda ve Alkolsüz İçecek', 'ExpenseFood'],
  ['Alkol, Sigara ve Tütün', 'ExpenseAlcoholAndSmoking'],
  ['Giyim ve Ayakkabı', 'ExpenseClothing'],
  ['Konut ve Kira', 'ExpenseShelter'],
  ['Mobilya, Ev Aletleri ve Ev Bakım Hizmetleri', 'ExpenseFurniture'],
  ['Sağlık', 'ExpenseHealth'],
  ['Ulaşım', 'ExpenseTransportation'],
  ['Haberleşme', 'ExpenseCommunication'],
  ['Eğlence ve Kültür', 'ExpenseEntertainment'],
  ['Eğitim Hizmetleri', 'ExpenseEducation'],
  ['Lokanta ve Oteller', 'ExpenseRestaurant'],
  ['Çeşitli Mal ve Hizmetler', 'ExpenseOther'],
];

export const household: CardsOf = ({ locale, symbol, sum, price, convert, row, bars, slices }) => [
  { title: locale.demographics_byExpansePerson, barData: bars(expenses, convert), suffix: symbol },
  {
    title: locale.demographics_byExpanse,
    barData: bars(expenses, (perPerson) => convert(perPerson * sum('PopulationTotal'))),
    suffix: symbol,
  },
  row(
    ['money-bill-wave', 'KİŞİ BAŞI TÜKETİM', price(sum('ExpenseTotal')), symbol],
    ['calculator', 'KİŞİ BAŞI TASARRUF', price(sum('SavingTotal')), symbol],
  ),
  { title: locale.demographics_rate, pieData: slices(expenses, wholePercentOf(sum('ExpenseTotal'))) },
];

const wholeMarket: Categories = [
  ['Online Perakende', 'OnlineRetail'],
  ['Online Tatil ve Seyahat', 'OnlineVacationTravel'],
  ['Online Yasal Bahis', 'OnlineLegalBetting'],
];

const markets: readonly { title: TextKey; parts: Categories }[] = [
  { title: 'demographics_byExpanse', parts: wholeMarket },
  {
    title: 'Online Perakende',
    parts: [
      ['Çok Kanallı Perakende', 'MultichannelRetail'],
      ['Sadece Online Perakende', 'OnlineRetailOnly'],
    ],
  },
  {
    title: 'ecommerce_retail_multi',
    parts: [
      ['Elektronik', 'MultichannelRetailElectronics'],
      ['Giyim ve Ayakkabı', 'MultichannelRetailClothingShoes'],
      ['Ev ve Dekorasyon', 'MultichannelRetailHomeDecoration'],
      ['Eğlence ve Kültür', 'MultichannelRetailEntertainmentCulture'],
      ['Diğer', 'MultichannelRetailOthers'],
    ],
  },
  {
    title: 'ecommerce_retail_only',
    parts: [
      ['Sadece Online Pazar Yerleri', 'OnlineRetailOnlyMarketplace'],
      ['Sadece Online Dikeyler', 'OnlineRetailOnlyVertical'],
    ],
  },
  {
    title: 'ecommerce_travel',
    parts: [
      ['Çok Kanallı Tatil Seyahat', 'MultichannelVacationTravel'],
      ['Sadece Online Tatil Seyahat', 'OnlineVacationOnlyTravel'],
    ],
  },
];

export const eCommerceTrends: CardsOf = ({ locale, symbol, sum, total, count, price, convert, row, bars, slices }) => {
  const population = sum('PopulationTotal');
  const linesPerPerson = population ? sum('MobileUser') / population : 0;

  return [
    row(['e-ticaret', 'ecommerce_total', price(total(wholeMarket)), symbol]),
    ...markets.map(({ title, parts }) => ({
      title: locale[title],
      barData: bars(parts, convert),
      pieData: slices(parts, wholePercentOf(total(parts))),
      suffix: symbol,
    })),
    row(
      ['comparables-alt', 'demographics_eCommerce', String(sum('ECommerceDensity')), '%'],
      ['e-ticaret', 'ecommerce_ratio', String(decimalToInteger(sum('ECommerceRatio'))), '%'],
    ),
    row(
      ['mobile', 'mobile_user', count(sum('MobileUser')), locale.Adet],
      ['checkbox', 'mobile_ratio', linesPerPerson.toFixed(2), locale.Adet],
    ),
    row(['health', 'ecommerce_count', count(sum('ECommerceCount')), locale.Adet]),
  ];
};
