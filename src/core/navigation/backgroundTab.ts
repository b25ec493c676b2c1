import { createContext, use, useState } from 'react';

export const BackgroundTab = createContext(false);

/**
 * Whether the caller is part of a tab while another tab is selected. A tab in the background keeps its state and goes
 * on rendering, but must send no requests and show no windows: `useRequest` and `OverlayWindow` see to that. A flow
 * that covers the tabs does not put the selected tab into the background.
 */
export const useIsInBackgroundTab = () => use(BackgroundTab);

/**
 * Returns the present value while the caller's tab is selected. While another tab is selected, returns the value that
 * the caller's tab had last. An effect that sends something at each change of the value then sends nothing from the
 * background.
 */
export function useHeldInBackgroundTab<Value extends string | null | undefined>(value: Value): Value {
  const isInBackground = useIsInBackgroundTab();
  const [held, setHeld] = useState(value);
  if (isInBackground) return held;
  if (held !== value) setHeld(value);
  return value;
}
