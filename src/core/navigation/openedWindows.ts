const open = new Set<symbol>();

/** `OverlayWindow` tells of each window that opens, and calls the returned function once it has closed. */
export function noteWindow(): () => void {
  const window = Symbol();
  open.add(window);
  return () => void open.delete(window);
}

/** The returned function says whether no new window is open since this call: the user may be typing in one. */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
