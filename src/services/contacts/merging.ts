// Another device of the account may have changed a contact while its page was open here.

type Types = readonly number[];

/** Adds and removes on the latest types what the user has, who chose `chosen` where `opened` was ticked. */
export function mergeTypes(latest: Types, opened: Types, chosen: Types): number[] {
  const kept = chosen.filter((type) => latest.includes(type) || !opened.includes(type));
  return [...kept, ...latest.filter((type) => !opened.includes(type) && !chosen.includes(type))];
}
