import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useLanguageContext } from '@/contexts';
import { findLanguage, languageList } from '@/core/options';
import { files, Languages } from '@/locales';
import { useContactChoices } from './choices';

test("the contacts' filter keeps its choices in another language, and reads in that", () => {
  const { result } = renderHook(() => ({ language: useLanguageContext(), contacts: useContactChoices() }), {
    wrapper: searchProviders,
  });
  const { filter, setFilter } = result.current.contacts;
  const [, withAlarm] = filter.hasAlarms.options;
  act(() => setFilter({ ...filter, hasAlarms: { ...filter.hasAlarms, selected: withAlarm } }));

  act(() => result.current.language.setLanguage(findLanguage(Languages.Es) ?? languageList[0]));
  const label = files[Languages.Es].locale.has_alarm;
  expect(result.current.contacts.filter.hasAlarms.selected).toEqual({ label, value: 'hasAlarm' });

  act(() => result.current.contacts.resetFilter());
  expect(result.current.contacts.filter.hasAlarms.selected?.value).toBe('all');
});
