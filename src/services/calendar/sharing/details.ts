import type { UserRecord } from '@/core/records/user';

/** A line for each value that there is, behind its lead. */
export const linesOf = (rows: readonly (readonly [lead: string, value: string | null | undefined])[]) =>
  rows.flatMap(([lead, value]) => (value ? [`${lead}${value}`] : []));

/** How the one who invites can be reached. */
export function senderOf({ information: { profile, phoneNumber, email } }: UserRecord) {
  const name = [profile.name, profile.surName].join(' ').trim();
  return { name, office: profile.officeName, phone: phoneNumber, email };
}
