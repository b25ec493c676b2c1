/*
 * Walks two devices of one account through mixed edits against the sandbox service, and expects
 * that no saved change is lost. Each device has its own user state but works on the same account.
 * `texts` and `switches` make the changes through the app's own save functions, and `stored` reads
 * the outcome from the sandbox, not from a device. Their keys match: what `office` saves is found
 * under `office` in `stored`.
 */
import { findAccount } from '@sandbox/data/accounts';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { walkDevices } from '@testing/twoDevices';
import { createStore } from '@/contexts/createStore';
import { createUserState } from '@/contexts/user/userState';
import { fetchUser } from '@/core/domain/account';
import { replaceTokens } from '@/core/http';
import { Languages } from '@/locales';
import { createTaskQueue } from '@/platform/taskQueue';
import { accountChanges, saveAccount } from './account/accountChanges';
import { changedAboutDetails } from './profile/aboutTexts';
import { agencyChanges, languageChanges, saveSection, spokenLanguagesOf } from './profile/sections';
import { changeVisibility } from './profile/useVisibility';

const { agent } = sampleAccounts;

beforeEach(async () => {
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  // Signing in comes first, because `openDevice` fetches the user with these tokens.
  await replaceTokens(sandbox().signIn(agent));
});

/**
 * Returns the store's getter, not a snapshot, so each `device()` call reads the current state. A
 * kept snapshot would miss later edits and reloads.
 */
async function openDevice() {
  const device = createStore(createUserState).get;
  device().setUser(await fetchUser());
  return device;
}

type Device = Awaited<ReturnType<typeof openDevice>>;

/**
 * An unknown account or missing field gives undefined here instead of throwing.
 */
function stored() {
  const information = findAccount(sandbox().state, agent.id)?.information;
  const profile = information?.profile;
  return {
    name: profile?.name,
    office: profile?.officeName,
    slogan: profile?.aboutDetails?.find(({ language }) => language === Languages.En)?.slogan,
    speaksSpanish: profile?.SpokenLanguages?.includes(Languages.Es),
    sharesPhone: information?.sharePhone,
    allowsComments: information?.allowComment,
  };
}

/** Each function changes one field and saves it, as the app's form for that field does. */
const texts = {
  name(device: Device, name: string) {
    device().editUser('account', { name });
    // The changes are worked out inside the callback, from the user and edits that `saveEdits`
    // passes in, not from what the device showed earlier. If nothing differs, the callback returns
    // undefined and sends no request.
    return device().saveEdits('account', async (user, edits) => {
      const changes = accountChanges(user, edits);
      return changes && saveAccount(user, changes, null);
    });
  },
  office(device: Device, officeName: string) {
    device().editUser('agency', { officeName });
    return device().saveEdits('agency', async ({ profile }, edits) => {
      const changes = agencyChanges(profile, edits);
      return changes && saveSection(profile, changes);
    });
  },
  slogan(device: Device, slogan: string) {
    // The edit's key joins the field and the language code, the form that `editedDetails` looks
    // up.
    device().editUser('about', { [`slogan ${Languages.En}`]: slogan });
    return device().saveEdits('about', async ({ profile }, edits) => {
      const aboutDetails = changedAboutDetails(profile.aboutDetails, edits);
      return aboutDetails && saveSection(profile, { aboutDetails });
    });
  },
};

// A change of one visibility switch sends all of them, and the service accepts it even from a device with an outdated
// record. So the app cannot prevent two devices from overwriting each other's change at the same moment, and the test
// sends one such request at a time.
const oneAtATime = createTaskQueue();
/**
 * `readsFirst` is set as in `useVisibility`, so the full set of switches is built on a freshly
 * loaded record.
 */
const saveVisibility = (device: Device, change: Parameters<typeof changeVisibility>[1]) =>
  oneAtATime(() => device().changeUser((user) => changeVisibility(user, change), { readsFirst: true }));

const switches = {
  async speaksSpanish(device: Device, isOn: boolean) {
    // The shown value includes edits that are not yet saved. If Spanish already shows as on, a
    // step that turns it on is no real tap, so it throws before editing anything.
    const { user, userEdits } = device();
    const isShown = spokenLanguagesOf(user?.information.profile, userEdits.spokenLanguages).includes(Languages.Es);
    if (isShown === isOn) throw new Error('A tap changes it.');
    device().editUser('spokenLanguages', { [Languages.Es]: isOn });
    return device().saveEdits('spokenLanguages', async ({ profile }, edits) => {
      const changes = languageChanges(profile, edits);
      return changes && saveSection(profile, changes);
    });
  },
  sharesPhone: (device: Device, sharePhone: boolean) => saveVisibility(device, { sharePhone }),
  allowsComments: (device: Device, AllowComment: boolean) => saveVisibility(device, { AllowComment }),
};

// Each seed is a separate walk of 60 steps, starting with two newly opened devices.
test.each([1, 2, 3, 4, 5])('walk %i of two devices loses nothing that was saved', async (seed) => {
  const devices = [await openDevice(), await openDevice()];
  const paths = ['/users/me', /\/users\/Update/];
  expect(await walkDevices({ seed, steps: 60, devices, texts, switches, stored, paths })).toEqual([]);
  // Both devices must still be able to reload the user after the walk; a rejected reload fails the
  // test.
  await Promise.all(devices.map((device) => device().reloadUser()));
});
