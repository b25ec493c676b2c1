import { hasPage } from '../simulator/page';
import type { SelectText } from './interface';

export const selectText: SelectText = () => {
  if (!hasPage) return;
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;

  // The press that gives the focus places the caret a moment later, and a key may come before the timer.
  const select = () => {
    clearTimeout(afterPress);
    field.removeEventListener('keydown', select);
    field.select();
  };
  const afterPress = setTimeout(select);
  field.addEventListener('keydown', select);
};
