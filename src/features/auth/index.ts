export { useCompletenessCheck } from './completion/useCompletenessCheck';
export { useLegalPages } from './consent/useLegalPages';
export { EmailInput } from './fields/EmailInput';
export { PhoneInput } from './fields/PhoneInput';
export { requestPasswordLink } from './password/api';
export { PasswordInput } from './password/PasswordInput';
export { PasswordRuleList } from './password/PasswordRuleList';
export { meetsPasswordRules } from './password/passwordRules';
