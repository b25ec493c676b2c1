import { navigate } from '@/core/navigation';
import { languageList } from '@/core/options';
import type { ChatWidget } from '@/core/records/chatThread';
import { files, Languages } from '@/locales';
import { returnFacts } from './listingFacts';
import { kindOf, moveMapToWidget } from './widgetKinds';

jest.mock('@/core/navigation');

const t = files[Languages.En];
const region = { countryName: 'Türkiye', cityName: 'İstanbul' };

test.each<[ChatWidget, string]>([
  [{ type: 'trend', countryName: 'Türkiye' }, 'Türkiye Trend Analysis'],
  [{ type: 'trend', ...region, countyName: '' }, 'Türkiye, İstanbul Trend Analysis'],
  [{ type: 'demographics', ...region, districtName: 'Moda' }, 'İstanbul, Moda Demographics'],
  [{ type: 'constructor', address: 'Moda' }, 'Tavorin'],
])('%j reads "%s"', (widget, label) => {
  expect(kindOf(widget).label(widget, t)).toBe(label);
});

test.each([
  [{ PropertyCategory: 2 }, 'commercial'],
  [{ PropertyCategory: 3, PropertyType: '1' }, 'plot'],
  [{ PropertyCategory: 3, PropertyType: 2 }, 'land'],
  [{ PropertyCategory: 5 }, 'house'],
  [undefined, 'house'],
])('a trend of %j opens the analysis of "%s"', (result, realEstateType) => {
  const widget = { type: 'trend', result };
  kindOf(widget).open?.(widget, { showMap() {}, showSupport() {} });
  expect(navigate).toHaveBeenLastCalledWith('Analysis', { activeTab: 'trend', realEstateType });
});

test('only the first card with a place moves the map', () => {
  const map = { goToLevel: jest.fn(), goToPoint: jest.fn() };
  const point = { latitude: 41, longitude: 29 };
  moveMapToWidget([{ type: 'weather', ...point }, { type: 'location', ...point }, { type: 'trend' }], map);
  expect([map.goToPoint.mock.calls, map.goToLevel.mock.calls]).toEqual([[[point, { withBlocks: true }]], []]);
});

test('a yield has the decimal separator of the language, and in Turkish the percent sign before it', () => {
  const widget = { type: 'comparable', result: { Amortization: 19, Yield: 5.254 } };
  const yields = languageList.map((language) => [language.code, returnFacts(widget, t, language)[1]?.[1]]);
  expect(Object.fromEntries(yields)).toEqual({ tr: '%5,25', en: '5.25%', es: '5,25%', pt: '5,25%' });
});
