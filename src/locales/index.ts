export { type ControlLabels, controlLabels } from './controlLabels';
export { files } from './files';
export { fillPlaceholders } from './fillPlaceholders';
export { LanguageCodes, Languages } from './languages';
export { lookupText } from './lookupText';
export type { LanguageFile, LocaleTexts, TextKey } from './types';
