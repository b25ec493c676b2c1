import { act, renderHook } from '@testing-library/react-native';
import { completeContact } from '@/services/contacts';
import { useContactPicker } from './useContactPicker';

const mockContacts = [1, 2, 3].map((Id) => completeContact({ Id }));
jest.mock('@/contexts', () => ({ useContactsContext: () => ({ serverData: mockContacts }) }));

test('what was ticked before a contact is added stays ticked, until the picker is closed unconfirmed', () => {
  const [, second = completeContact({}), added = completeContact({})] = mockContacts;
  const { result } = renderHook(() => useContactPicker({ selectedContactIds: [1], onContactsSelect() {} }));
  const chosenIds = () => result.current.chosen.map(({ Id }) => Id);
  const steps = [
    () => result.current.show(),
    () => result.current.press(second),
    () => result.current.openForm(),
    () => result.current.refreshAndSelectContact(added),
  ];
  for (const step of steps) act(step);
  expect(chosenIds()).toEqual([1, 2, 3]);

  act(() => result.current.openForm());
  act(() => result.current.closeForm());
  act(() => result.current.show());
  expect(chosenIds()).toEqual([1]);
});
