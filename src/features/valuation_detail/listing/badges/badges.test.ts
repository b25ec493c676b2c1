import { languageList } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { files, Languages } from '@/locales';
import { advertBadges, featureBadges, getLabelData, getViewData } from './badges';

const t = files[Languages.En];
const english = languageList.find(({ value }) => value === Languages.En) ?? languageList[0];
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

const blocks = { advert: advertBadges, features: featureBadges, attributes: getLabelData, views: getViewData };

test.each<[keyof typeof blocks, ComparableDetailRecord, string[]]>([
  ['advert', { CreateDate: daysAgo(10.2), ListingActive: true, FromWhoInt: 0 }, ['11th Day']],
  [
    'advert',
    { CreateDate: daysAgo(10.2), LastActivityDate: daysAgo(8.5), FromWhoInt: -1 },
    ['2nd Day', 'Tavorin Comparable'],
  ],
  ['features', { PropertyTypeId: 12345, Room: 0 }, ['Other']],
  ['features', { PropertyTypeId: 2, FloorNumber: 0, Bathroom: 2 }, ['2 Bathroom', 'Flat', 'Ground Floor']],
  ['features', { PropertyTypeId: 2, FloorNumber: 3, Bathroom: 2, Bahtroom: 1 }, ['1 Bathroom', 'Flat', '3rd Floor']],
  [
    'features',
    { PropertyTypeId: 70, Gabari: 9.5, Area: 400, ComparableArea: 420, BuildYear: 1980, BuildYearType: 2 },
    ['9.5 m hMax', '420 m² Gross', 'Residential Zoned', '1980 and before'],
  ],
  ['attributes', { Attributes: [110, 999, 50] }, ['Elevator', 'Pool']],
  [
    'attributes',
    { Heating: 50, UsageStatus: 2, AttributeBankCredit: true },
    ['Gas Combi', t.locale.usage_tenant, 'Loan Applicable'],
  ],
  ['attributes', { Attributes: [999], UsageStatus: 9 }, []],
  ['views', { Views: [90, 80] }, ['Sea View', 'Bosporus View']],
])('the %s of %j are %j', (block, listing, labels) => {
  expect(blocks[block](listing, t, english).map(({ label }) => label)).toEqual(labels);
});
