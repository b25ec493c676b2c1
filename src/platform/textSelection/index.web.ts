import { hasPage } from '../simulator/page';
import type { SelectText } from './interface';

export const selectText: SelectText = () => {
  if (!hasPage) return;
  // The press that gives the focus places the caret a moment later.
  setTimeout(() => {
    if (document.activeElement instanceof HTMLInputElement) document.activeElement.select();
  });
};
