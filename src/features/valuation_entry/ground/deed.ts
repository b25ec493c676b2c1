import type { GroundFields } from '@/core/records/property';
import { fieldText, wholeNumber } from '../form';

/**
 * A share is a number if a rule or the service has set it, and the field's text if the user has typed it. The request
 * contains it as the same type.
 */
type Share = number | string;

export interface Shares {
  ownedShareArea: Share;
  totalShareArea: Share;
}

/** Whether the title deed is shared, and which part of it is owned. */
export interface Deed extends Shares {
  sharedTitleDeed: boolean | undefined;
}

/** A share such as 3 of 8 has two fields. These are the lowest numbers that they accept. */
export const LEAST_OWNED = 1;
export const LEAST_TOTAL = 2;

const whole: Shares = { ownedShareArea: 1, totalShareArea: 1 };

export const unsharedDeed: Deed = { sharedTitleDeed: false, ...whole };

const countOf = (share: Share) => wholeNumber(fieldText(share), 0);

/** The shares that fit `sharedTitleDeed`. A shared deed keeps a share such as 3 of 8, but not 1 of 1. */
export function sharesOf({ sharedTitleDeed, ownedShareArea, totalShareArea }: Deed): Shares {
  if (!sharedTitleDeed) return whole;
  const [owned, total] = [countOf(ownedShareArea), countOf(totalShareArea)];
  const isShare = owned !== 0 && total !== 0 && (owned !== 1 || total !== 1);
  return isShare ? { ownedShareArea, totalShareArea } : { ownedShareArea: LEAST_OWNED, totalShareArea: LEAST_TOTAL };
}

/** The share that was typed. If the field is empty or holds no number, the lowest allowed value is used. */
const entered = (text: string, least: number): Share => (wholeNumber(text, null) === null ? least : text);

/** The shares after the owned one was entered. The total is raised if it is not above the owned share. */
function valueChangeOwned(text: string, { totalShareArea }: Shares): Shares {
  const ownedShareArea = entered(text, LEAST_OWNED);
  const owned = countOf(ownedShareArea);
  return { ownedShareArea, totalShareArea: owned >= countOf(totalShareArea) ? owned + 1 : totalShareArea };
}

/** The shares after the total was entered. The owned share is lowered if it is not below the total. */
function valueChangeTotal(text: string, { ownedShareArea }: Shares): Shares {
  const totalShareArea = entered(text, LEAST_TOTAL);
  const total = countOf(totalShareArea);
  return { totalShareArea, ownedShareArea: total <= countOf(ownedShareArea) ? total - 1 : ownedShareArea };
}

/** The shares once one of them has been entered. */
export function settledShares(deed: Deed, name: keyof Shares): Shares {
  if (!deed.sharedTitleDeed) return whole;
  const change = name === 'ownedShareArea' ? valueChangeOwned : valueChangeTotal;
  return change(fieldText(deed[name]), deed);
}

/** The deed of a stored property. If the property doesn't say whether the deed is shared, no choice is made. */
export function storedDeed({ IsShareHolding, OwnedShareArea, TotalShareArea }: GroundFields): Deed {
  const sharedTitleDeed = IsShareHolding === null || IsShareHolding === undefined ? undefined : Boolean(IsShareHolding);
  return {
    sharedTitleDeed,
    ...sharesOf({ sharedTitleDeed, ownedShareArea: OwnedShareArea ?? 0, totalShareArea: TotalShareArea ?? 0 }),
  };
}
