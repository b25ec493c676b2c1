type Part = number | string | null | undefined;

/** The part of a shared title deed that is owned, as a fraction. `null` unless both numbers are above 0. */
export function shareOf(owned: Part, total: Part): number | null {
  return Number(owned) > 0 && Number(total) > 0 ? Number(owned) / Number(total) : null;
}

/** The owned part as a text, such as "1/4". */
export function formatOwnershipShare(owned: Part, total: Part): string | null {
  return shareOf(owned, total) === null ? null : `${owned}/${total}`;
}

export function calculateOwnershipPercentage(owned: Part, total: Part): number | null {
  const share = shareOf(owned, total);
  return share && share * 100;
}
