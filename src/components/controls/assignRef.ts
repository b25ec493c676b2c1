import type { Ref } from 'react';

/** Hands a view on to a caller's ref, from a ref callback of the component's own. */
export function assignRef<View>(ref: Ref<View> | undefined, view: View | null) {
  if (typeof ref === 'function') ref(view);
  else if (ref) ref.current = view;
}
