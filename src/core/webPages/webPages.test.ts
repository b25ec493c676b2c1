/*
 * Checks the pinned assets, the escaping of content inside the page's script, and the case without
 * content.
 */
import { computePageAssets } from '../../../scripts/pageAssets';
import { themeColors } from '../theme/palette';
import { renderHTML } from '.';
import assets from './assets.json';

test('the asset table matches the installed packages (else run `npm run page-assets`)', () => {
  expect(assets).toEqual(computePageAssets());
});

test("content cannot end or extend the page's script", () => {
  // `strip` is false so that the tags reach the script literal; unescaped, they would add marks to
  // those of plain text.
  const scriptMarks = (content: string) => renderHTML(content, themeColors.light, false)?.match(/<\/?script|<!--/g);
  expect(scriptMarks('</script><!--<script>"')).toEqual(scriptMarks('plain'));
});

test('there is no page without content', () => {
  expect(renderHTML('<!-- nothing -->', themeColors.light)).toBeUndefined();
});
