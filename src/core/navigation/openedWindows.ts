const open = new Set<symbol>();

/** `OverlayWindow` tells of each window that opens, and calls the returned function once it has closed. */
export function noteWindow(): () => void {
  const window = Symbol();
  open.add(window);
  return () => void open.delete(window);
}

/**
 * `watchFront` sees another screen; this sees a window over the same one, in which the user may be typing by now. The
 * function tells whether none is open that was not open at this call.
 */
export function watchWindows(): () => boolean {
  const seen = new Set(open);
  return () => [...open].every((window) => seen.has(window));
}
