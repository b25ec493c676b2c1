/** Ample for a text on a bad network. */
const LONGEST_WRITE_MS = 3 * 60_000;

/** Gives a write up that hangs, as it may on Android, whose transport has no time-out: nothing else could be sent until then. */
export async function inTime<Result>(
  write: (signal: AbortSignal) => Promise<Result>,
  longest = LONGEST_WRITE_MS,
): Promise<Result> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), longest);
  try {
    return await write(limit.signal);
  } finally {
    clearTimeout(timer);
  }
}
