import { renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { useValidityReport } from './useValidityReport';

test("fields that report in the same render don't overwrite each other", () => {
  const { result, rerender } = renderHook(
    ({ isAreaValid }: { isAreaValid: boolean }) => {
      const [invalidKeys, setError] = useState<string[]>([]);
      useValidityReport(isAreaValid, '', { defaultKey: 'area', setError });
      useValidityReport(false, '', { defaultKey: 'age', setError });
      return invalidKeys;
    },
    { initialProps: { isAreaValid: false } },
  );
  expect(result.current).toEqual(['area', 'age']);

  rerender({ isAreaValid: true });
  expect(result.current).toEqual(['age']);
});
