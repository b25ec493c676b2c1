import { files, Languages } from '@/locales';
import { zoningLines } from './lines';

test('a zoning plan shows only the fields that say something', () => {
  const shown = (plan: string) =>
    zoningLines(JSON.parse(plan), files[Languages.En]).map(({ label, value }) => `${label} ${value}`);

  expect(shown('{"HMAX": "9.50", "TASDIK_TARIHI": 86400000, "PLAN_ADI": "Moda"}')).toEqual([
    'Plan: Moda',
    'Approval: 02.01.1970',
    'HMax: 9.50',
  ]);
  expect(shown('{"PLAN_ADI": "  ", "KAKS": 1.5, "EMSAL": null, "TASDIK_TARIHI": 0}')).toEqual([]);
  expect(shown('{"KAKS": "1.05", "EMSAL": "1.05"}')).toEqual(['Floor Coverage: 1.05']);
  expect(shown('{"KAKS": "1.05", "EMSAL": "1.20"}')).toHaveLength(2);
});
