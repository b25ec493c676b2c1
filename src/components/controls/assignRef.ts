import type { Ref } from 'react';

/** Passes a view on to the caller's ref, for a component that needs a ref callback of its own. */
export function assignRef<View>(ref: Ref<View> | undefined, view: View | null) {
  if (typeof ref === 'function') ref(view);
  else if (ref) ref.current = view;
}
