import { ALL_LANGUAGES } from '@/core/options';
import {
  addOtherLangs,
  changedAboutDetails,
  translationItems,
  usableTranslations,
  withTexts,
  withTranslations,
} from './aboutTexts';

const stored = [{ language: 3, about: '<p>Hola</p>', slogan: null, messagingNumber: '600' }];

test('only a change is sent, with a cleared language but none that never had a text', () => {
  const details = addOtherLangs(stored);
  expect(changedAboutDetails(withTexts(details, 3, { slogan: '' }), stored)).toBeUndefined();
  expect(changedAboutDetails(withTexts(details, 3, { about: '' }), stored)).toEqual([{ ...stored[0], about: '' }]);
});

test('translating into all languages fills the others and leaves the source alone', () => {
  const items = translationItems(stored[0], ALL_LANGUAGES);
  expect(items.map(({ targetLanguage, key }) => `${targetLanguage} ${key}`).join()).toBe(
    '2 about,2 slogan,4 about,4 slogan,1 about,1 slogan',
  );

  const translated = withTranslations(
    addOtherLangs(stored),
    items.map((item) => ({ ...item, value: item.key })),
  );
  expect(translated.map(({ about }) => about)).toEqual(['about', 'about', '<p>Hola</p>', 'about']);
  expect(translationItems(addOtherLangs(null)[0], ALL_LANGUAGES)).toEqual([]);
});

test.each([
  ['', 'Lema', ['<p>Hola</p>', 'Lema']],
  ['<p><br></p>', 'Lema', ['<p>Hola</p>', 'Lema']],
  ['<p>Hello</p>', '', ['<p>Hola</p>', null]],
])('translating a slogan with the description "%s", all answered with "%s", leaves %j', (about, value, texts) => {
  const asked = translationItems({ language: 2, about, slogan: 'Motto', messagingNumber: '' }, 3);
  const answered = asked.map((item) => ({ ...item, value }));
  const [spanish] = withTranslations(stored, usableTranslations(asked, answered));
  expect([spanish?.about, spanish?.slogan]).toEqual(texts);
});
