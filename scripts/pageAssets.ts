import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

const TABLE_FILE = 'src/core/webPages/assets.json';

/** The files that the web-view pages load, as package and file. */
const sources = {
  sanitiser: ['dompurify', 'dist/purify.min.js'],
  gestures: ['hammerjs', 'hammer.min.js'],
  regularFont: ['@fontsource/inter', '400.css'],
  boldFont: ['@fontsource/inter', '600.css'],
  documentScripting: ['jquery', 'dist/jquery.min.js'],
  editorStyle: ['summernote', 'dist/summernote-lite.min.css'],
  editorScript: ['summernote', 'dist/summernote-lite.min.js'],
};

/** Each file's path on the content host and its integrity hash, from the installed packages. */
export function computePageAssets() {
  const entries = Object.entries(sources).map(([name, [packageName, file]]) => {
    const { version } = JSON.parse(readFileSync(`node_modules/${packageName}/package.json`, 'utf8'));
    const hash = createHash('sha384')
      .update(readFileSync(`node_modules/${packageName}/${file}`))
      .digest('base64');
    return [name, { path: `${packageName}@${version}/${file}`, integrity: `sha384-${hash}` }];
  });
  return Object.fromEntries(entries);
}

if (require.main === module) writeFileSync(TABLE_FILE, `${JSON.stringify(computePageAssets(), null, 2)}\n`);
