import { resultWith } from '@testing/valuationRecords';
import { act, renderHook } from '@testing-library/react-native';
import { LanguageProvider } from '@/contexts';
import { useTabs, ValuationDetailMenu } from './tabs';

test('the tab of the reports comes with the first usable value, and a chosen tab stays', () => {
  const property = { Id: 7, IsValuated: true };
  const valuedWith = (QualityControl: boolean) => ({
    isOwner: true,
    property,
    results: [resultWith({ IsSelected: true, QualityControl })],
  });
  const { result, rerender } = renderHook(useTabs, { wrapper: LanguageProvider, initialProps: valuedWith(false) });
  const tabs = () => result.current.list.map(({ value }) => value);
  expect(tabs()).not.toContain(ValuationDetailMenu.Report);
  expect(result.current.active).toBe(ValuationDetailMenu.Agent);

  rerender(valuedWith(true));
  expect([tabs()[1], result.current.active]).toEqual([ValuationDetailMenu.Report, ValuationDetailMenu.Report]);

  act(() => result.current.select(ValuationDetailMenu.Notes));
  rerender(valuedWith(false));
  expect(result.current.active).toBe(ValuationDetailMenu.Notes);
});
