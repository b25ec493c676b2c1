import type { SelectOption } from '@/core/options';

/** The answers that are asked for both on signing up and on completing an account. */
export interface ProfileAnswers {
  name: string;
  surName: string;
  userType?: SelectOption<number>;
  /** Asked only of individuals, but an answer stays if the user then chooses another user type. */
  reason?: SelectOption<number>;
  allowsAgentContact: boolean;
}

export interface ProfileFieldProps {
  answers: ProfileAnswers;
  onChange: (changes: Partial<ProfileAnswers>) => void;
  disabled: boolean;
}

export const INDIVIDUAL_USER = 10;
const REASON_SELLING = 10;

export function hasRequiredAnswers({ name, surName, userType }: ProfileAnswers): boolean {
  return name.trim() !== '' && surName.trim() !== '' && userType !== undefined;
}

/** Only someone who wants to sell is asked whether agents may call. */
export const asksAgentContact = ({ reason }: ProfileAnswers) => reason?.value === REASON_SELLING;

/** A tick counts only while its box shows. */
export const consentsToAgentContact = (answers: ProfileAnswers) =>
  asksAgentContact(answers) && answers.allowsAgentContact;
