import type { LanguageFile, TextKey } from '@/locales';
import { optionList } from './selectOption';

/** The values of `profile.userType`. */
export const descriptionList = optionList([
  ['p_indiviadual_invetors', 10],
  ['p_broker_consultant', 30],
  ['rg_radio_industry', 50],
  ['rg_radio_official', 60],
]);

export const availabilityList = optionList<boolean>([
  ['available', true],
  ['not_available', false],
]);

export interface PasswordRule {
  value: string;
  color: string;
}

export type PasswordRules = Record<
  'match' | 'eightCharacter' | 'lowerCase' | 'upperCase' | 'hasDigit' | 'hasSpecialCharacter',
  PasswordRule
>;

const UNCHECKED_RULE_COLOR = '#e95555';

/** The rules shown beside a password field, before anything has been checked against them. */
export function passwordList(t: LanguageFile): PasswordRules {
  const rule = (key: TextKey) => ({ value: t.locale[key], color: UNCHECKED_RULE_COLOR });
  return {
    match: rule('rg_password_match'),
    eightCharacter: rule('rg_password_note'),
    lowerCase: rule('must_have_lower'),
    upperCase: rule('must_have_capital'),
    hasDigit: rule('must_have_numeric'),
    hasSpecialCharacter: rule('must_have_special'),
  };
}
