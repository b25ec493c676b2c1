import { renderHook } from '@testing-library/react-native';
import { act, useState } from 'react';
import { Timer } from './Timer';

test('the countdown goes on while the app is suspended or the clock is set back, and then ends once', () => {
  jest.useFakeTimers();
  const endTime = jest.fn();
  const { result } = renderHook(() => {
    const [time, setTime] = useState(300);
    Timer({ time, setTime, endTime });
    return time;
  });
  const secondsLeftAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return result.current;
  };

  expect(secondsLeftAfter(2000)).toBe(298);
  jest.setSystemTime(Date.now() + 120_000);
  expect(secondsLeftAfter(1000)).toBe(177);
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(secondsLeftAfter(2000)).toBe(175);
  jest.setSystemTime(Date.now() + 600_000);
  secondsLeftAfter(5000);
  expect(endTime).toHaveBeenCalledTimes(1);
});
