const CYCLE = 900_000;
const TOLERANCE_SECONDS = 300;

/** Six digits that count the service's seconds round and round from 100,000, then four random ones. */
export function isValidCaptcha(token: string | undefined, now = Date.now()): boolean {
  const counter = token?.match(/^([1-9]\d{5})[1-9]\d{3}$/)?.[1];
  if (!counter) return false;
  const apart = Math.abs(Number(counter) - 100_000 - ((now / 1000) % CYCLE));
  return Math.min(apart, CYCLE - apart) <= TOLERANCE_SECONDS;
}
