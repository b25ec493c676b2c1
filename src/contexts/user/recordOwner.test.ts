import * as account from '@/core/domain/account';
import type { UserRecord } from '@/core/records/user';
import { createRecordOwner } from './recordOwner';

const named = (name: string): UserRecord => ({
  information: { id: { value: 'u1' }, email: '', role: 10, profile: { name, surName: '' } },
});

test('after a change whose answer was lost, the next waits for a record that is no older', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const answers: ((user: UserRecord | null) => void)[] = [];
  jest.spyOn(account, 'fetchUser').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const answer = async (read: number, user: UserRecord | null) => {
    await new Promise(setImmediate);
    answers[read]?.(user);
  };
  let user = named('old');
  const set = (next: UserRecord) => {
    user = next;
  };
  const { reloadUser, changeUser } = createRecordOwner({ get: () => user, set, readLate: () => undefined });

  const early = reloadUser();
  const lost = changeUser(() => Promise.reject(new Error('lost')));
  await answer(1, null);
  await expect(lost).rejects.toThrow('lost');
  await answer(0, named('old'));
  await early;

  const send = jest.fn().mockResolvedValue(undefined);
  const next = changeUser(send);
  await answer(2, named('new'));
  await next;
  expect(send).toHaveBeenCalledWith(named('new').information);
});
