import { act, renderHook } from '@testing-library/react-native';
import { files, Languages } from '@/locales';
import { useTimezones } from './useTimezones';

let mockTexts = files[Languages.En];
jest.mock('@/contexts', () => ({
  useUserContext: () => ({ isLogin: true }),
  useLanguageContext: () => ({ t: mockTexts }),
}));

test('the zones are named in the language that the user has just chosen', async () => {
  const names = [];
  const { result, rerender } = renderHook(() => useTimezones(true));
  for (const language of [Languages.En, Languages.Es, Languages.Tr]) {
    mockTexts = files[language];
    await act(async () => rerender({}));
    names.push(result.current.timezoneInfo.timezoneList.find(({ id }) => id === 'Europe/Istanbul')?.name);
  }
  expect(names).toEqual(['Istanbul (Europe)', 'Istanbul (Europa)', 'İstanbul (Avrupa)']);
});
