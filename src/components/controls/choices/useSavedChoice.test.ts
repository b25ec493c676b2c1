import { renderHook } from '@testing-library/react-native';
import { act, useState } from 'react';
import { useSavedChoice } from './useSavedChoice';

const [first, second, third] = [{ value: 1 }, { value: 2 }, { value: 3 }];

test.each([
  { answers: [false, true], shows: [third, third] },
  { answers: [true, false], shows: [third, second] },
  { answers: [false, false], shows: [third, first] },
])('two quick choices, answered $answers', async ({ answers, shows }) => {
  const { result } = renderHook(() => {
    const [shown, show] = useState(first);
    return { shown, choose: useSavedChoice(shown, show) };
  });
  const answerTo: ((isTaken: boolean) => void)[] = [];
  const save = () => new Promise<boolean>((resolve) => answerTo.push(resolve));
  act(() => void result.current.choose(second, save));
  act(() => void result.current.choose(third, save));

  for (const [index, isTaken] of answers.entries()) {
    await act(async () => answerTo[index]?.(isTaken));
    expect(result.current.shown).toBe(shows[index]);
  }
});
