export { AGENT_CONTACT_CONSENTS, consentCodes } from './consent/consentCodes';
export { type Acceptances, hasAcceptedAll, LegalAcceptances } from './consent/LegalAcceptances';
export { LegalNotice } from './consent/LegalNotice';
export { useLegalPages } from './consent/useLegalPages';
export { EmailInput } from './fields/EmailInput';
export { PhoneInput } from './fields/PhoneInput';
export { PasswordInput } from './password/PasswordInput';
export { PasswordRuleList } from './password/PasswordRuleList';
export { meetsPasswordRules } from './password/passwordRules';
