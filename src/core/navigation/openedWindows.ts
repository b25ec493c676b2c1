let opened = 0;

/** `OverlayWindow` tells of each window that opens. */
export function countOpenedWindow(): void {
  opened += 1;
}

/**
 * `watchFront` sees another screen; this sees a window over the same one, in which the user may be typing by now. The
 * function tells whether none has opened since.
 */
export function watchWindows(): () => boolean {
  const seen = opened;
  return () => opened === seen;
}
