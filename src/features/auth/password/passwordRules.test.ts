import { files, Languages } from '@/locales';
import { meetsPasswordRules, passwordList } from './passwordRules';

test.each([
  ['Secret12!', 'Secret12?', 'match'],
  ['Secre1!', 'Secre1!', 'eightCharacter'],
  ['SECRET1ş!', 'SECRET1ş!', 'lowerCase'],
  ['Şecret12!', 'Şecret12!', 'upperCase'],
  ['Secrets!!', 'Secrets!!', 'hasDigit'],
  ['Secret 1"|\\', 'Secret 1"|\\', 'hasSpecialCharacter'],
])('%s confirmed as %s breaks only %s', (password, confirmation, broken) => {
  expect(passwordList.filter(({ isMet }) => !isMet(password, confirmation)).map(({ key }) => key)).toEqual([broken]);
});

test('every character that the rule names passes it', () => {
  const named = [...(/the (\S+) characters/.exec(files[Languages.En].locale.must_have_special)?.[1] ?? ' ')];
  expect(named.filter((character) => !meetsPasswordRules(`Secret12${character}`, `Secret12${character}`))).toEqual([]);
});
