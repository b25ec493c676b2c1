export { renderHTML } from './articlePage';
export { getMessage, parseWebViewMessage } from './messages';
export { renderHTMLForNotes } from './notesPage';
export { assetTag, forcedStyles, scriptLiteral } from './page';
