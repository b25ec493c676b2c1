const open = new Set<symbol>();

/** `OverlayWindow` tells of each window that opens, and calls the returned function once it has closed. */
export function noteWindow(): () => void {
  const window = Symbol();
  open.add(window);
  return () => void open.delete(window);
}

/** The function tells whether no window is open that was not open at this call: the user may be typing in it by now. */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
