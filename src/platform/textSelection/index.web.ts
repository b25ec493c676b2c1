import { hasPage } from '../simulator/page';
import type { SelectText } from './interface';

export const selectText: SelectText = () => {
  if (!hasPage) return;
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;

  // Waits a moment, because a press first focuses the field and then places the caret, which would undo the selection.
  // If a key is pressed before the timer ends, the text is selected at once.
  const select = () => {
    clearTimeout(afterPress);
    field.removeEventListener('keydown', select);
    field.select();
  };
  const afterPress = setTimeout(select);
  field.addEventListener('keydown', select);
};
