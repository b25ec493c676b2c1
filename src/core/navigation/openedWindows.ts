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
 * The returned function says whether every window that is open by then was already open at this call. If not, leave the
 * screen alone: the user may be typing in the new window.
 */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
