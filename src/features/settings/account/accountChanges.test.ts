import type { UserInformation } from '@/core/records/user';
import { type AccountFields, accountChanges } from './accountChanges';

const information: UserInformation = {
  id: { value: '1' },
  role: 10,
  email: 'a@example.com',
  phoneNumber: null,
  profile: { name: 'Ada', surName: 'Kaya', userType: 10 },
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
  expect(accountChanges(information, { ...untouched, ...edits })).toEqual(changes);
});
