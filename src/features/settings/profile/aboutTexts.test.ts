import { ALL_LANGUAGES } from '@/core/options';
import {
  addOtherLangs,
  changedAboutDetails,
  editedDetails,
  replacesTexts,
  translatedTexts,
  translationItems,
  usableTranslations,
} from './aboutTexts';

const stored = [{ language: 3, about: '<p>Hola</p>', slogan: null, messagingNumber: '600' }];

test('only a change is sent, with a cleared language but none that never had a text', () => {
  expect(changedAboutDetails(stored, { 'slogan 3': '' })).toBeUndefined();
  expect(changedAboutDetails(stored, { 'about 3': '' })).toEqual([{ ...stored[0], about: '' }]);
});

test('translating into all languages fills the others and leaves the source alone', () => {
  const items = translationItems(stored[0], ALL_LANGUAGES);
  expect(items.map(({ targetLanguage, key }) => `${targetLanguage} ${key}`).join()).toBe(
    '2 about,2 slogan,4 about,4 slogan,1 about,1 slogan',
  );

  const details = addOtherLangs(stored);
  const answered = items.map((item) => ({ ...item, value: item.key }));
  const translated = editedDetails(stored, translatedTexts(answered, details, details));
  expect(translated.map(({ about }) => about)).toEqual(['about', 'about', '<p>Hola</p>', 'about']);
  expect(translationItems(addOtherLangs(null)[0], ALL_LANGUAGES)).toEqual([]);
});

test.each([
  [3, '<p>Hello</p>', 'Motto', true],
  [3, '<p><br></p>', 'Motto', false],
  [1, '<p>Hello</p>', 'Motto', false],
  [ALL_LANGUAGES, '<p>Hello</p>', '', true],
])(
  'translating into language %i the description "%s" and the slogan "%s" replaces a text: %s',
  (target, about, slogan, replaces) => {
    const items = translationItems({ language: 2, about, slogan, messagingNumber: '' }, target);
    expect(replacesTexts(items, addOtherLangs(stored))).toBe(replaces);
  },
);

test('a late translation leaves alone what has been typed meanwhile', () => {
  const answered = translationItems(stored[0], 2).map((item) => ({ ...item, value: 'translated' }));
  const now = editedDetails(stored, { 'about 2': 'typed' });
  expect(translatedTexts(answered, addOtherLangs(stored), now)).toEqual({ 'slogan 2': 'translated' });
});

test.each([
  ['', 'Lema', ['<p>Hola</p>', 'Lema']],
  ['<p><br></p>', 'Lema', ['<p>Hola</p>', 'Lema']],
  ['<p>Hello</p>', '', ['<p>Hola</p>', null]],
])('translating a slogan with the description "%s", all answered with "%s", leaves %j', (about, value, texts) => {
  const asked = translationItems({ language: 2, about, slogan: 'Motto', messagingNumber: '' }, 3);
  const usable = usableTranslations(
    asked,
    asked.map((item) => ({ ...item, value })),
  );
  const spanish = editedDetails(stored, translatedTexts(usable, stored, stored))[2];
  expect([spanish?.about, spanish?.slogan]).toEqual(texts);
});
