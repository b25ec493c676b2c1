/** What the probes below have seen. They run in the page, from before its first script. */
interface Sightings {
  /** For each test id, when an element with it was first painted. */
  paintedAt: Record<string, number>;
  /** For each tap or key press, the time to the next paint. Those under 16 ms are only counted. */
  slowInteractions: Record<number, number>;
  longTasks: { at: number; duration: number }[];
}

declare global {
  const sightings: Sightings;
  /** The numbers of timeouts and intervals that are still to fire. */
  const pendingTimers: () => number;
}

export function recordSightings(testIds: string[]): void {
  if (window !== window.top) return;
  const seen: Sightings = { paintedAt: {}, slowInteractions: {}, longTasks: [] };
  Object.assign(window, { sightings: seen });

  const awaited = new Set(testIds);
  const arrivals = new MutationObserver(() => {
    for (const id of awaited) {
      if (!document.querySelector(`[data-testid="${id}"]`)) continue;
      awaited.delete(id);
      // A task queued from a frame's callback runs once that frame is painted.
      requestAnimationFrame(() => setTimeout(() => Object.assign(seen.paintedAt, { [id]: performance.now() })));
    }
    if (awaited.size === 0) arrivals.disconnect();
  });
  arrivals.observe(document, { childList: true, subtree: true, attributeFilter: ['data-testid'] });

  const everySlowEvent = { type: 'event', durationThreshold: 16 };
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) {
      const id = 'interactionId' in entry ? Number(entry.interactionId) : 0;
      if (id) seen.slowInteractions[id] = Math.max(seen.slowInteractions[id] ?? 0, entry.duration);
    }
  }).observe(everySlowEvent);

  new PerformanceObserver((list) => {
    seen.longTasks.push(...list.getEntries().map(({ startTime, duration }) => ({ at: startTime, duration })));
  }).observe({ type: 'longtask' });
}

export function countTimers(): void {
  const pending = new Set<number>();
  const { setTimeout, setInterval, clearTimeout }: Window = window;
  const track = (id: number) => pending.add(id) && id;
  const clear = (id: number) => {
    pending.delete(id);
    clearTimeout(id);
  };

  Object.assign(window, {
    pendingTimers: () => pending.size,
    clearTimeout: clear,
    clearInterval: clear,
    setInterval: (run: () => void, delay: number) => track(setInterval(run, delay)),
    setTimeout(run: (...args: unknown[]) => void, delay: number, ...args: unknown[]) {
      const id: number = setTimeout(() => {
        pending.delete(id);
        run(...args);
      }, delay);
      return track(id);
    },
  });
}
