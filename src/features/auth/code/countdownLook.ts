import type { ColorName } from '@/core/theme/palette';

export function countdownLook(seconds: number): { text: string; colorName: ColorName; isRunningOut: boolean } {
  const isRunningOut = seconds <= 60;
  const warning = seconds <= 30 ? 'countdownCritical' : 'countdownLow';

  return {
    text: `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`,
    colorName: isRunningOut ? warning : 'textLight',
    isRunningOut,
  };
}
