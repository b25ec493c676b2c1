const GIB = 1024 ** 3;

/**
 * A level applies if less than `freeUnder` GiB are free. If more than `usedOver` percent of the disk are used, it
 * already applies when less than `thenFreeUnder` GiB are free.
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
