import type { IconName } from '@/core/icons';
import type { DemographyField } from '@/core/records/demography';
import type { TextKey } from '@/locales';
import { type CardsOf, type Categories, type Counter, percentOf, wholePercentOf } from './sheet';

const kinds: Categories = [
  ['valuation_res', 'HousingCount'],
  ['İşyeri', 'CommercialCount'],
  ['Yazlık', 'SummerResortCount'],
];

export const realEstateDistribution: CardsOf = ({ record, locale, people, sum, total, count, row, slices }) => {
  const pieces = locale.demographics_piece;
  const stock = total(kinds);
  const sales = sum('Total_AT_Sale_2022', 'Total_BB_Sale_2022');
  const mortgages = sum('Total_ATMorgaged_Sale_2022', 'Total_BBMortgaged_Sale_2022');

  function ifAny(icon: IconName, title: TextKey, field: DemographyField, tag: string): Counter | false {
    return sum(field) > 0 && [icon, title, count(sum(field)), tag];
  }

  function forForeigners(icon: IconName, kind: 'House' | 'Commercial' | 'Land'): Counter | false {
    const offered = record.ArabicResult?.[`${kind}Count`] ?? 0;
    const share = percentOf(offered, record.ArabicResult?.[`${kind}Total`] ?? 0);
    return offered > 0 && [icon, `demographics_arabicDensity${kind}`, share.toFixed(2), '%'];
  }

  return [
    row(
      ['home-alt', 'valuation_res', count(sum('HousingCount')), pieces],
      ['projects', 'demographics_workplace', count(sum('CommercialCount')), pieces],
      ['umbrella-beach', 'demographics_summary', count(sum('SummerResortCount')), pieces],
    ),
    row(
      ifAny('seller', 'agent_count', 'TotalAgentCount', people),
      ifAny('member-list', 'agent_listing', 'TotalAgentListingCount', pieces),
      ifAny('rectangle-list', 'owner_listing', 'TotalOwnerListingCount', pieces),
    ),
    { title: locale.demographics_property_rate, pieData: slices(kinds, wholePercentOf(stock)) },
    row(
      ['receipt', 'demographics_realized2', count(sales), pieces],
      ['ipotek', 'demographics_realized3', count(mortgages), pieces],
      ['hand-change', 'demographics_realized4', percentOf(sales + mortgages, stock).toFixed(2), '%'],
    ),
    row(forForeigners('income', 'House'), forForeigners('store-alt', 'Commercial'), forForeigners('fence', 'Land')),
  ];
};
