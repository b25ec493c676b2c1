const open = new Set<symbol>();

/**
 * `OverlayWindow` calls this for each window that opens, and calls the returned function once the window has closed.
 */
export function noteWindow(): () => void {
  const window = Symbol();
  open.add(window);
  return () => void open.delete(window);
}

/**
 * The returned function says whether no window has opened since this call and is still open: the user may be typing in
 * it.
 */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
