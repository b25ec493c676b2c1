import { type AccountFields, accountChanges } from './accountChanges';

const stored = {
  name: 'Ada',
  surName: 'Kaya',
  userType: 10,
  email: 'a@example.com',
  phoneNumber: null,
  fingerPrint: null,
};
const untouched: AccountFields = {
  name: 'Ada',
  surName: 'Kaya',
  userType: 10,
  email: 'a@example.com',
  phone: '',
  isEmailProven: true,
  isPhoneProven: true,
};

test.each<[Partial<AccountFields>, object | undefined]>([
  [{}, undefined],
  [{ userType: 30, email: 'b@example.com', isEmailProven: false }, { userType: 30 }],
  [{ phone: '+90 532 000 00 09', isPhoneProven: false }, undefined],
  [
    { phone: '+90 532 000 00 09', email: '' },
    { phoneNumber: '+905320000009', email: '' },
  ],
])('editing %j changes %j', (edits, changes) => {
  expect(accountChanges(stored, { ...untouched, ...edits })).toEqual(changes);
});

test('an interruption deletes no address or number and sets no name, but saves the rest', () => {
  const nameless = { ...stored, name: '', phoneNumber: '+905320000009' };
  const typed = { ...untouched, name: 'Ad', email: '', phone: '', userType: 30 };
  expect(accountChanges(nameless, typed, { isInterrupted: true })).toEqual({ userType: 30 });
});
