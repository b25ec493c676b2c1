import { createAccount } from '@sandbox/data/accounts';
import { sampleAccounts } from '@sandbox/index';
import { Languages } from '@/locales';
import {
  initialForm,
  isComplete,
  type LeadForm,
  type LeadOpening,
  regionAboveSheet,
  SheetStop,
  sellerLeadRecord,
} from './sellerLead';

const filled: LeadForm = {
  ...initialForm(null),
  ...{ name: 'Ayşe', surname: 'Nur', isPhoneValid: true },
  ...{ hasReadDataNotice: true, hasReadPrivacyNotice: true, allowsContact: true },
};

test.each<Partial<LeadForm>>([
  { name: '  ' },
  { surname: '' },
  { isPhoneValid: false },
  { hasReadDataNotice: false },
  { hasReadPrivacyNotice: false },
  { allowsContact: false },
])('a lead with %j cannot be sent', (gap) => {
  expect([isComplete(filled), isComplete({ ...filled, ...gap })]).toEqual([true, false]);
});

const opening: LeadOpening = {
  source: 'mobile_properties',
  agents: [{ coordinate: { latitude: 41, longitude: 29 }, item: { Id: 'a' } }],
  coordinate: { latitude: 1, longitude: 1 },
};

test('a member only has to consent, and is sent with their profile', () => {
  const user = createAccount(sampleAccounts.owner);
  const form = { ...initialForm(user), hasReadPrivacyNotice: true, allowsContact: true };
  const lead = sellerLeadRecord(opening, form, '', { user, fingerPrint: 'visitor', language: Languages.En });
  const { name, surName: surname, phone, email } = sampleAccounts.owner;

  expect(isComplete(form)).toBe(true);
  expect(lead).toMatchObject({ name, surname, phone, email });
  expect(lead).not.toHaveProperty('consultancySourceUserId');
});

test('the camera puts the agent, rather than the pin, above the sheet', () => {
  expect(regionAboveSheet(opening, SheetStop.Half, { width: 400, height: 800, insets: 0 })).toEqual({
    latitude: expect.closeTo(41 - (200 * 0.05) / 920, 9),
    longitude: 29,
    latitudeDelta: 0.05,
    longitudeDelta: 0.025,
  });
});
