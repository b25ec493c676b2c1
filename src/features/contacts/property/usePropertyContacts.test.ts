import { act, renderHook } from '@testing-library/react-native';
import { completeContact } from '@/services/contacts';
import * as api from '@/services/contacts/api';
import { usePropertyContacts } from './usePropertyContacts';

jest.mock('@/services/contacts/api');
jest.mock('@/contexts', () => ({
  useContactsContext: () => ({ serverData: [], updateContactPropertyCount() {} }),
  useLanguageContext: () => ({ t: { locale: {} } }),
}));

test('a picker that is reopened while a contact is linked waits until the new links have been read', async () => {
  const read = jest.mocked(api.serviceGetPropertyContacts).mockResolvedValue([]);
  let finishLinking = () => {};
  jest.mocked(api.serviceAddPropertyContact).mockReturnValue(new Promise((resolve) => (finishLinking = resolve)));
  const { result, rerender } = renderHook(({ openings }: { openings: number }) => usePropertyContacts(7, openings), {
    initialProps: { openings: 1 },
  });
  await act(async () => {});
  await act(async () => void result.current.save([completeContact({ Id: 1 })]));
  await act(async () => rerender({ openings: 2 }));

  let answer = (_links: { Id: number; ContactId: number }[]) => {};
  read.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => finishLinking());
  expect(result.current).toMatchObject({ linkedIds: [], isBusy: true });
  await act(async () => answer([{ Id: 70, ContactId: 1 }]));
  expect(result.current).toMatchObject({ linkedIds: [1], isBusy: false });
});
