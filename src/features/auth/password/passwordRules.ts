import { isInsideLowerCaseCharacter, isInsideNumeric, isInsideUpperCaseCharacter } from '@/core/text';
import type { TextKey } from '@/locales';

interface PasswordRule {
  key: string;
  text: TextKey;
  isMet(password: string, confirmation: string): boolean;
}

/** Exactly the characters that the rule's text lists. */
const SPECIAL_CHARACTER = /[$_%!?&{};:+\-*[\]/#=@<>.,()é~^]/;

export const passwordList: readonly PasswordRule[] = [
  { key: 'match', text: 'rg_password_match', isMet: (password, confirmation) => password === confirmation },
  { key: 'eightCharacter', text: 'rg_password_note', isMet: (password) => password.length >= 8 },
  { key: 'lowerCase', text: 'must_have_lower', isMet: isInsideLowerCaseCharacter },
  { key: 'upperCase', text: 'must_have_capital', isMet: isInsideUpperCaseCharacter },
  { key: 'hasDigit', text: 'must_have_numeric', isMet: isInsideNumeric },
  { key: 'hasSpecialCharacter', text: 'must_have_special', isMet: (password) => SPECIAL_CHARACTER.test(password) },
];

export function meetsPasswordRules(password: string, confirmation: string): boolean {
  return passwordList.every(({ isMet }) => isMet(password, confirmation));
}
