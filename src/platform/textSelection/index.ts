import type { SelectText } from './interface';

export const selectText: SelectText = (field, length) => field?.setSelection(0, length);
