/*
 * Holds the rules of the sign-up form apart from its screen: the empty form, the test for whether
 * it may be sent, the request made from it and the text for a failure. The test comes before the
 * request, which takes the acceptances for granted.
 */
import type { Languages, TextKey } from '@/locales';
import { consentCodes } from '../consent/consentCodes';
import { type Acceptances, hasAcceptedAll } from '../consent/LegalAcceptances';
import { failureTextOf } from '../failures';
import { meetsPasswordRules } from '../password/passwordRules';
import { consentsToAgentContact, hasRequiredAnswers, type ProfileAnswers } from '../profile/profileAnswers';
import { registrationOrigin } from '../registrationOrigin';

export interface SignUpForm extends ProfileAnswers {
  email: string;
  isValidEmail: boolean;
  phone: string;
  isValidPhone: boolean;
  password: string;
  confirmation: string;
  acceptances: Acceptances;
}

/**
 * The validity flags start as false, so the form cannot be sent before the fields have reported
 * valid entries.
 */
export const emptySignUpForm: SignUpForm = {
  name: '',
  surName: '',
  allowsAgentContact: false,
  email: '',
  isValidEmail: false,
  phone: '',
  isValidPhone: false,
  password: '',
  confirmation: '',
  acceptances: {},
};

export function canRegister(form: SignUpForm): boolean {
  return (
    hasRequiredAnswers(form) &&
    form.isValidEmail &&
    form.isValidPhone &&
    meetsPasswordRules(form.password, form.confirmation) &&
    hasAcceptedAll(form.acceptances)
  );
}

export type RegistrationRequest = ReturnType<typeof registrationRequest>;

/**
 * Call this only for a form that passes `canRegister`: the three policy flags are always true
 * here, and `acceptances` is not read again. An absent reason, user type or visitor id becomes
 * `undefined`, which JSON leaves out of the body.
 */
export function registrationRequest(form: SignUpForm, language: Languages, visitorId: string | null) {
  return {
    ...registrationOrigin,
    RegisterReason: form.reason?.value,
    dataPolicyAccepted: true,
    email: form.email,
    isLead: true,
    language,
    name: form.name,
    password: form.password,
    permissions: consentCodes({ emails: true, sms: true, agentContact: consentsToAgentContact(form) }),
    phoneNumber: form.phone,
    privacyPolicyAccepted: true,
    surName: form.surName,
    termOfUseAccepted: true,
    userType: form.userType?.value,
    fingerPrint: visitorId ?? undefined,
  };
}

/**
 * Made by `createAccount` with the message of the original refusal, so the class and not the
 * message tells it apart.
 */
export class EmailInUseError extends Error {
  override readonly name = 'EmailInUseError';
}

/**
 * Returns the text for a failed sign-up. The service refuses a device that has created an account before, and only the
 * message of its error tells this refusal from others.
 */
export function registrationFailureText(error: unknown): TextKey {
  if (error instanceof EmailInUseError) return 'valid_email21';
  const isDeviceKnown = error instanceof Error && /account connected/i.test(error.message);
  // `createAccount` looks the address up only when this function returns 'error'. If the fallback
  // key changes, the comparison there has to change with it.
  return isDeviceKnown ? 'another_account_connected' : failureTextOf(error, 'error');
}
