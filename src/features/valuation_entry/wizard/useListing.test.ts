import { renderHook } from '@testing-library/react-native';
import { LanguageProvider } from '@/contexts';
import { flashMessages } from '@/core/messages';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { useListingPrefill } from './useListing';

test('the opening listing fills the form once for each trigger, and the notice follows it', () => {
  jest.useFakeTimers();
  const fill = jest.fn();
  const listing: ComparableDetailRecord = { Area: 90 };
  const { rerender } = renderHook((trigger: string) => useListingPrefill(listing, (found) => fill(found), trigger), {
    initialProps: 'en',
    wrapper: LanguageProvider,
  });

  rerender('en');
  expect(fill.mock.calls).toEqual([[listing]]);
  expect(flashMessages.getCurrent()).toBeNull();
  jest.advanceTimersByTime(500);
  expect(flashMessages.getCurrent()).not.toBeNull();

  rerender('tr');
  expect(fill).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
