const open = new Set<symbol>();

/**
 * `OverlayWindow` calls this for each window that opens, and calls the returned function once the window has closed.
 */
export function noteWindow(): () => void {
  const window = Symbol();
  open.add(window);
  return () => void open.delete(window);
}

export const hasOpenWindow = () => open.size > 0;

/**
 * Remembers which windows are open now. The returned function returns `false` while a newer window is open. Leave the
 * screen alone then: the user may be typing in that window.
 */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
