/*
 * Serves account sign-up, e-mail confirmation, profile updates and requests for a new password.
 * The handlers read fields from the call, refuse what does not fit, and then change the account
 * records held in the call's state. Sign-up and the resend route put a link with the account's id
 * into the outbox, and opening that link sets the confirmed flag. A profile update skips the link:
 * a new address must already be proven by a code before it replaces the old one. Checks run ahead
 * of the writes, so a refused call leaves the accounts as they were.
 */
import { addAccount, holdersOf } from '../data/accountHolders';
import { type Account, findAccount } from '../data/accounts';
import { addressFor, isProven, normalised } from '../data/challenges';
import { sendMessage } from '../data/outbox';
import { type Call, type Fields, get, post, put, refuse } from '../server';

const USER_TYPES = [10, 30, 50, 60];
/**
 * A password must match all five patterns. "Abcdefg1" fails on the last one alone, and "Abcdef1!"
 * passes. The first pattern has no anchors, so eight characters are a minimum and not an exact
 * length.
 */
const PASSWORD_RULES = [/.{8}/, /[a-z]/, /[A-Z]/, /\d/, /[^a-zA-Z\d]/];
const CAPTCHA_ANSWER = 'simulated-captcha-token';

function userTypeOf(fields: Fields): number {
  const userType = fields.number('userType');
  return USER_TYPES.includes(userType) ? userType : refuse(400, `There is no user type ${userType}.`);
}

/**
 * Looks up by the same `addressFor` key that sign-up uses for its "in use" check, so both agree on
 * which spellings are one address.
 */
function accountOfEmail({ state }: Call, email: string): Account {
  return holdersOf(state, addressFor(0, email))[0] ?? refuse(404, 'No account has this e-mail address.');
}

function sendConfirmationLink(call: Call, { id, information }: Account) {
  const content = `${call.settings.apiV3Url}/useremailconfirmation/${id}`;
  sendMessage(call, { to: normalised(information.email), kind: 'confirmation link', content });
}

/** An address that the account did not have before must be free, and proven with a code. */
function acceptedAddress({ state }: Call, held: string | null | undefined, given: string | undefined): string {
  // A missing, empty or unchanged address keeps the held one without a proof, so a form that sends
  // back its old values passes, and sending an empty text does not clear the address.
  if (!given || given === held) return held ?? '';
  // Comes before the proof check: an address that another account holds is refused with 409 even
  // when its code was entered.
  if (holdersOf(state, given).length > 0) refuse(409, `${given} belongs to another account.`);
  return isProven(state, given) ? given : refuse(400, `${given} is not verified.`);
}

/** Creating, confirming and completing an account, and asking for a new password. */
export const signUpRoutes = [
  post('apiV3Url', '/users', (call) => {
    const { body, state } = call;
    call.requireCaptcha();
    body.require('RefFunc', 'RefUrl', 'isLead', 'permissions');
    const acceptances = ['dataPolicyAccepted', 'privacyPolicyAccepted', 'termOfUseAccepted'];
    if (!acceptances.every((name) => body.flag(name))) refuse(400, 'The legal texts must be accepted.');

    const email = body.text('email');
    const password = body.text('password');
    if (holdersOf(state, addressFor(0, email)).length > 0) refuse(409, 'The e-mail address is in use.');
    if (!PASSWORD_RULES.every((rule) => rule.test(password))) refuse(400, 'The password is too weak.');

    const phone = body.has('phoneNumber') ? addressFor(1, body.text('phoneNumber')) : '';
    // The user type is checked while these arguments are built, so a wrong one refuses the call
    // before an account is added.
    const account = addAccount(
      state,
      { email, password, phone, name: body.text('name'), surName: body.text('surName') },
      { emailConfirmed: false, language: body.number('language'), permissions: body.numbers('permissions') },
      { userType: userTypeOf(body) },
    );
    sendConfirmationLink(call, account);
    return { userId: account.id };
  }),

  get('apiV3Url', '/useremailconfirmation', (call) => {
    const query = call.query.require('language');
    if (query.text('captchaToken') !== CAPTCHA_ANSWER) refuse(400, 'The captcha was not solved.');
    sendConfirmationLink(call, accountOfEmail(call, query.text('email')));
  }),

  get('apiV3Url', '/useremailconfirmation/:id', ({ param, state }) => {
    const account = findAccount(state, param('id')) ?? refuse(404, 'This link is not valid.');
    account.information.emailConfirmed = true;
    return new Response('Your e-mail address is confirmed. You can sign in now.');
  }),

  put('apiV3Url', '/users', (call) => {
    const { id, information } = call.user();
    const body = call.body.require('RefFunc', 'RefUrl', 'name', 'surName', 'permissions', 'role');
    if (body.record('id').text('value') !== id) refuse(403, 'This is another account.');

    const profile = body.record('profile');
    // These come from the checked readers and are spread last into the profile below, so they win
    // over fields of the same name in the raw profile that was sent.
    const names = { name: profile.text('name'), surName: profile.text('surName'), userType: userTypeOf(profile) };
    const email = acceptedAddress(call, information.email, body.optionalText('email'));
    // The whole object is built before `Object.assign` writes a field. So `information.email` in
    // the comparison is still the old address, and a refused phone number leaves the e-mail
    // address unchanged too. A changed e-mail address has passed `isProven`, hence the flag
    // becomes true without a link.
    Object.assign(information, {
      email,
      emailConfirmed: email === information.email ? information.emailConfirmed : true,
      phoneNumber: acceptedAddress(call, information.phoneNumber, body.optionalText('phoneNumber')),
      permissions: body.numbers('permissions'),
      countryId: body.optionalNumber('countryId') ?? null,
      countryName: body.optionalText('countryName') ?? null,
      cityId: body.optionalNumber('cityId') ?? null,
      cityName: body.optionalText('cityName') ?? null,
      profile: { ...information.profile, ...profile.as<object>(), ...names },
    });
    return { userId: id };
  }),

  post('apiV3Url', '/userforgotpassword/newtoken', (call) => {
    const { information } = accountOfEmail(call, call.body.text('email'));
    const content = `${call.settings.websiteUrl}/en/new-password`;
    sendMessage(call, { to: normalised(information.email), kind: 'password link', content });
  }),
];
