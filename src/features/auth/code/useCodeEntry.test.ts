import { act, renderHook } from '@testing-library/react-native';
import { boxTextsOf } from './codeBoxes';
import { useCodeEntry } from './useCodeEntry';

test('a code that the system fills in with several events before a render is checked once', () => {
  const onFilled = jest.fn();
  const { result } = renderHook(() => useCodeEntry(onFilled));
  act(() => {
    result.current.setTexts(boxTextsOf('123456'));
    result.current.setTexts(boxTextsOf('123456'));
  });
  expect(onFilled.mock.calls).toEqual([['123456', expect.any(Function)]]);
});
