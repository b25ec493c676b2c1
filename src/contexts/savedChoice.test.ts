import { replaceTokens } from '@/core/http';
import { createSavedChoice } from './savedChoice';

function startWith(choice: string) {
  let shown = choice;
  const choose = createSavedChoice(
    () => shown,
    (next: string) => {
      shown = next;
    },
  );
  const answers: ((isSaved: boolean) => void)[] = [];
  const standing: Promise<boolean>[] = [];
  return {
    shown: () => shown,
    showRecord: (recorded: string) => {
      shown = recorded;
    },
    choose: (next: string) =>
      void standing.push(choose(next, () => new Promise<boolean>((resolve) => void answers.push(resolve)))),
    async answer(index: number, isSaved: boolean) {
      answers[index]?.(isSaved);
      return standing[index];
    },
  };
}

test.each([
  { answers: [false, true], shows: ['third', 'third'], stand: [false, true] },
  { answers: [true, false], shows: ['third', 'second'], stand: [false, false] },
  { answers: [false, false], shows: ['third', 'first'], stand: [false, false] },
])('two quick choices, answered $answers', async ({ answers, shows, stand }) => {
  const { shown, choose, answer } = startWith('first');
  choose('second');
  choose('third');
  for (const [index, isSaved] of answers.entries()) {
    expect(await answer(index, isSaved)).toBe(stand[index]);
    expect(shown()).toBe(shows[index]);
  }
});

test("a refused choice gives way to the record's, which came while it was sent", async () => {
  const { shown, showRecord, choose, answer } = startWith('suggested');
  choose('chosen');
  showRecord('recorded');
  await answer(0, false);
  expect(shown()).toBe('recorded');
});

test("a refusal of the last user's choice changes nothing for the next", async () => {
  const { shown, choose, answer } = startWith('first');
  choose('second');
  await replaceTokens(null);
  expect(await answer(0, false)).toBe(false);
  expect(shown()).toBe('second');
});
