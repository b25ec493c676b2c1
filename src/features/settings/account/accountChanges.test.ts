import { type AccountEdits, accountChanges, savableEdits } from './accountChanges';

const stored = {
  id: { value: 'u1' },
  email: 'a@example.com',
  phoneNumber: '+90 532 000 00 09',
  profile: { name: 'Ada', surName: null, userType: 10 },
};
const proven = { isEmailProven: true, isPhoneProven: true };

test.each<[AccountEdits, object | undefined]>([
  [{}, undefined],
  [{ name: 'Ada', surName: '', userType: 10, phoneNumber: '+905320000009' }, undefined],
  [
    { userType: 30, email: '' },
    { userType: 30, email: '' },
  ],
])('the edits %j change %j', (edits, changes) => {
  expect(accountChanges(stored, edits)).toEqual(changes);
});

test('what is not proven is not saved; an interruption deletes no address and sets no name', () => {
  const edits = { name: 'Ad', userType: 30, email: '', phoneNumber: '+1' };
  expect(savableEdits(edits, { ...proven, isPhoneProven: false })).toEqual({ name: 'Ad', userType: 30, email: '' });
  expect(savableEdits(edits, proven, { isInterrupted: true })).toEqual({ userType: 30, phoneNumber: '+1' });
});
