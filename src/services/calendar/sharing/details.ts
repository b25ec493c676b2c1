import type { UserRecord } from '@/core/records/user';

/** One line for each value that is not empty. The line begins with the `lead` of its row, such as "Phone: ". */
export const linesOf = (rows: readonly (readonly [lead: string, value: string | null | undefined])[]) =>
  rows.flatMap(([lead, value]) => (value ? [`${lead}${value}`] : []));

/** The name and contact details of the user who shares an event. */
export function senderOf({ information: { profile, phoneNumber, email } }: UserRecord) {
  const name = [profile.name, profile.surName].join(' ').trim();
  return { name, office: profile.officeName, phone: phoneNumber, email };
}
