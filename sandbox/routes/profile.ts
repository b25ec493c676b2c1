import type { CertificateRecord } from '@/core/records/certificate';
import type { AboutDetail } from '@/core/records/user';
import { accountsStore } from '../data/accounts';
import { agentById, certificatesOf } from '../data/agents';
import { isProven } from '../data/challenges';
import { seeded } from '../data/random';
import { daysAgo, serverTime } from '../data/time';
import { type Call, del, get, post, put, refuse } from '../server';
import { keepUpload } from './uploads';

const LANGUAGE_TAGS = ['TR', 'EN', 'ES', 'PT'];

/** Two changes never get the same time, however quick. */
function touch({ user }: Call) {
  const { id, profile } = user().information;
  const last = Date.parse(`${profile.lastModifiedDate}Z`) || 0;
  profile.lastModifiedDate = serverTime(Math.max(Date.now(), last + 1));
  return { userId: id, lastModifiedDate: profile.lastModifiedDate };
}

function requireLatest({ user, body }: Call) {
  const { lastModifiedDate } = user().information.profile;
  if (lastModifiedDate && body.text('lastModifiedDate') !== lastModifiedDate)
    refuse(409, 'The profile has changed meanwhile.');
}

function ownCertificates(call: Call): CertificateRecord[] {
  return certificatesOf(call, agentById(call, call.user().id) ?? refuse(404, 'There is no such profile.'));
}

function loginsOf({ user }: Call, kind: string, count: number) {
  const random = seeded('logins', kind, user().id);
  return Array.from({ length: count }, () => ({
    loginDate: daysAgo(random.between(0, 30)),
    ip: `203.0.113.${random.integer(2, 250)}`,
    isMobile: random.chance(0.7),
  }));
}

export const profileRoutes = [
  put('apiV3Url', '/users/UpdateUserProfileInfo', (call) => {
    const { body, state } = call;
    const { information } = call.user();
    requireLatest(call);
    const email = body.optionalText('email') ?? '';
    const phoneNumber = body.optionalText('phoneNumber') ?? null;
    if (!email && !phoneNumber)
      refuse(
        400,
        `Cannot delete the ${information.email ? 'email address' : 'phone number'} without confirming another.`,
      );
    for (const address of [email, phoneNumber]) {
      const isNew = address && address !== information.email && address !== information.phoneNumber;
      if (isNew && !isProven(state, address)) refuse(400, `${address} has not been verified.`);
    }

    Object.assign(information, {
      email,
      phoneNumber,
      twoFactorEnabled: body.optionalFlag('twoFactorEnabled') ?? false,
    });
    Object.assign(information.profile, {
      name: body.text('name'),
      surName: body.text('surName'),
      userType: body.optionalNumber('userType') ?? information.profile.userType,
    });
    return touch(call);
  }),

  put('apiV3Url', '/users/UpdateProfileVisibility', ({ user, body }) => {
    const { information } = user();
    information.profile.shareProfile = body.flag('shareProfile');
    information.sharePhone = body.flag('sharePhone');
    information.allowDurations = body.flag('AllowDurations');
    information.showTransactionCounts = body.flag('ShowTransactionCounts');
    information.allowComment = body.flag('AllowComment');
    return { userId: information.id };
  }),

  put('apiV3Url', '/users/UpdateUserProfileDetail', (call) => {
    const { profile } = call.user().information;
    requireLatest(call);
    const { aboutDetails, OfficeName, LogoUrl } = call.body.as<{
      aboutDetails?: AboutDetail[];
      OfficeName?: string;
      LogoUrl?: string;
    }>();
    profile.SpokenLanguages = call.body.numbers('SpokenLanguages');
    profile.aboutDetails = aboutDetails ?? profile.aboutDetails;
    profile.officeName = OfficeName ?? profile.officeName;
    profile.logoUrl = LogoUrl ?? profile.logoUrl;
    return touch(call);
  }),

  put('apiV3Url', '/users/setuseravailable', ({ user }) => {
    user().information.notAvailableDate = null;
  }),

  put('apiV3Url', '/users/setusernotavailable', ({ user }) => {
    user().information.notAvailableDate = serverTime();
  }),

  post('apiV3Url', '/useravatarupload', (call) => {
    const base64 =
      /^data:image\/\w+;base64,(.+)$/.exec(call.body.text('b64S'))?.[1] ?? refuse(400, 'b64S must be a data address.');
    const savedUrl = keepUpload(call, base64);
    call.user().information.profile.avatarUrl = savedUrl;
    return { savedUrl };
  }),

  post('apiV3Url', '/userofficelogoupload', (call) => {
    const savedUrl = keepUpload(call, call.body.text('b64S'));
    call.user().information.profile.logoUrl = savedUrl;
    return { savedUrl, lastModifiedDate: touch(call).lastModifiedDate };
  }),

  // No translator is at hand, so each text is only tagged with its target language.
  post('apiV3Url', '/translate', ({ user, body }) => {
    user();
    const data = body.records('data').map((item) => {
      const text = item.require('mainLanguage', 'key', 'type').optionalText('value');
      return {
        ...item.as<object>(),
        value: text ? `[${LANGUAGE_TAGS[item.number('targetLanguage') - 1]}] ${text}` : '',
      };
    });
    return { data };
  }),

  post('apiV3Url', '/usercertificateupload', (call) => {
    if (call.body.require('fileExtention').text('userId') !== call.user().id) refuse(403, 'That is another user.');
    return { savedUrl: keepUpload(call, call.body.text('b64S')) };
  }),

  post('apiV3Url', '/users/addcertificates', (call) => {
    const certificates = ownCertificates(call);
    for (const added of call.body.require('userId').records('userCertificateList')) {
      const id = Math.max(0, ...certificates.map((certificate) => Number(certificate.id) || 0)) + 1;
      const dates = ['certificateDate', 'educationStartDate', 'educationEndDate'] as const;
      certificates.push({ ...added.as<CertificateRecord>('url', 'title', ...dates), id });
    }
    return { userId: call.user().information.id, certificates };
  }),

  del('apiV3Url', '/users/deletecertificate', (call) => {
    const certificates = ownCertificates(call);
    const index = certificates.findIndex(({ id }) => String(id) === call.query.text('certificateId'));
    if (index < 0) refuse(404, 'There is no such certificate.');
    certificates.splice(index, 1);
  }),

  get('apiV3Url', '/users/lastlogins', (call) => ({
    succesfulLogins: loginsOf(call, 'passed', 9),
    unSuccesfulLogins: loginsOf(call, 'failed', 2),
  })),

  post('apiV3Url', '/users/changepassword', ({ user, body }) => {
    if (body.text('currentPassword') !== user().password) refuse(400, 'The current password is wrong.');
    if (body.text('newPassword') !== body.text('confirmPassword')) return 'The new passwords do not match.';
    user().password = body.text('newPassword');
    return { userId: user().information.id };
  }),

  del('apiV3Url', '/users', ({ user, state }) => {
    const account = user();
    if (account.information.role >= 25) refuse(400, 'User cannot delete an administrator account.');
    state(accountsStore).splice(state(accountsStore).indexOf(account), 1);
  }),
];
