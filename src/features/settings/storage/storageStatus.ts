const GIB = 1024 ** 3;

/**
 * The limits of each level, in GiB and per cent. For example, the level is critical if less than 1 GiB is free, or if
 * less than 2 GiB is free and more than 95% of the disk is used.
 */
const LEVELS = [
  { level: 'critical', color: 'investmentVeryLow', freeUnder: 1, usedOver: 95, thenFreeUnder: 2 },
  { level: 'low', color: 'investmentLow', freeUnder: 2, usedOver: 90, thenFreeUnder: 3 },
  { level: 'moderate', color: 'investmentMedium', freeUnder: 5, usedOver: 85, thenFreeUnder: 8 },
] as const;

const GOOD = { level: 'good', color: 'investmentPerfect' } as const;

export function calculateStorageStatus(freeSpace: number, totalSpace: number) {
  const usedPercentage = ((totalSpace - freeSpace) / totalSpace) * 100;
  const free = freeSpace / GIB;
  const { level, color } =
    LEVELS.find((rule) => free < rule.freeUnder || (usedPercentage > rule.usedOver && free < rule.thenFreeUnder)) ??
    GOOD;
  return { level, color, usedPercentage };
}
