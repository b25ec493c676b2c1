export { renderHTML } from './articlePage';
export { getMessage, parseWebViewMessage } from './messages';
export { notesStyles, renderHTMLForNotes } from './notesPage';
export { assetTag, escapeAttribute, forcedStyles, scriptLiteral } from './page';
export { clearSiteStorage } from './siteStorage';
