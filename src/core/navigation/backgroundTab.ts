import { createContext, use, useState } from 'react';

export const BackgroundTab = createContext(false);

/**
 * Whether the caller is part of a tab while another tab is selected. Such a tab keeps its state and goes on rendering,
 * but must ask nothing and show nothing: `useRequest` and `OverlayWindow` see to that. A flow that covers the tabs does
 * not put the selected tab into the background.
 */
export const useIsInBackgroundTab = () => use(BackgroundTab);

/** The value as it was when the caller's tab was left: for an effect that sends something whenever the value changes. */
export function useHeldInBackgroundTab<Value extends string | null | undefined>(value: Value): Value {
  const isInBackground = useIsInBackgroundTab();
  const [held, setHeld] = useState(value);
  if (isInBackground) return held;
  if (held !== value) setHeld(value);
  return value;
}
