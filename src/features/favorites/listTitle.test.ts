import { files, Languages } from '@/locales';
import { DEFAULT_LIST_NAME, listTitle } from './listTitle';

test("only the default list's name is translated, even when another is a dictionary key", () => {
  expect([DEFAULT_LIST_NAME, 'error'].map((name) => listTitle(name, files[Languages.En]))).toEqual([
    'My Favorites',
    'error',
  ]);
});
