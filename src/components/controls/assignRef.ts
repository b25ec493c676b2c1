import type { Ref } from 'react';

/** Hands a view to the caller's ref. For a component that needs a ref callback of its own for the same view. */
export function assignRef<View>(ref: Ref<View> | undefined, view: View | null) {
  if (typeof ref === 'function') ref(view);
  else if (ref) ref.current = view;
}
