import type { UserInformation } from '@/core/records/user';
import { Levels } from '@/core/reference';
import { accountCompletionRequest, canComplete, completionFormOf, isAccountIncomplete } from './accountCompletion';

const account: UserInformation = {
  id: { value: 'id-1' },
  role: 10,
  email: 'ece@example.com',
  phoneNumber: '+905321234567',
  permissions: [60, 110, 120, 130, 140],
  profile: { name: 'Ece', surName: 'Demir' },
};
const userType = { label: '', value: 30 };

test.each<[Partial<UserInformation>, boolean]>([
  [{}, false],
  [{ profile: { name: 'Guest', surName: 'Demir' } }, true],
  [{ profile: { name: 'Ece', surName: 'Apple' } }, true],
  [{ permissions: [60, 110, 120, 140] }, true],
  [{ permissions: null }, true],
])('an account with %j is incomplete: %s', (changes, expected) => {
  expect(isAccountIncomplete({ ...account, ...changes })).toBe(expected);
});

test('the button waits for a field that shows, and never for a hidden one', () => {
  const recommendedFieldsToFill = { hasPassword: true, isEmailFilled: false, isPhoneNumberFilled: false };
  const form = { ...completionFormOf(account), userType };
  expect(canComplete(form, { ...account, recommendedFieldsToFill })).toBe(true);
  expect(canComplete({ ...form, isValidPhone: true }, { ...account, phoneNumber: '' })).toBe(false);
  expect(canComplete({ ...form, userType: undefined }, account)).toBe(false);
});

test.each([
  [10, true],
  [20, false],
])('with the reason %i, a ticked consent to be called by agents is sent: %s', (value, isSent) => {
  const form = { ...completionFormOf(account), allowsAgentContact: true, reason: { label: '', value } };
  const { permissions } = accountCompletionRequest(form, account, { visitorId: null });
  expect([150, 160, 30].map((code) => permissions.includes(code))).toEqual([isSent, isSent, true]);
});

test('a ticked consent to e-mails or SMS goes with the address that it was given for', () => {
  const form = { ...completionFormOf(account), email: '', phone: '' };
  const { permissions } = accountCompletionRequest(form, account, { visitorId: null });
  expect(permissions).toEqual([50, 60, 110, 120, 130, 140]);
});

test('the request sends the record back, takes a missing place from the map, and leaves out what is unknown', () => {
  const information = { ...account, countryName: 'España', profile: { ...account.profile, lastLoginDate: 'then' } };
  const form = { ...completionFormOf(information), name: ' Ece Nur ', userType, allowsSms: false };
  const country = { id: 1, label: 'Türkiye', level: Levels.Country };

  expect(JSON.parse(JSON.stringify(accountCompletionRequest(form, information, { country, visitorId: null })))).toEqual(
    {
      RefFunc: 0,
      RefUrl: 'mobile_registration',
      id: { value: 'id-1' },
      role: 10,
      name: 'Ece Nur',
      surName: 'Demir',
      email: 'ece@example.com',
      phoneNumber: '+905321234567',
      lastLoginDate: 'then',
      countryId: 1,
      countryName: 'España',
      cityId: null,
      cityName: null,
      permissions: [30, 50, 60, 110, 120, 130, 140],
      profile: { name: 'Ece Nur', surName: 'Demir', lastLoginDate: 'then', userType: 30 },
    },
  );
});
