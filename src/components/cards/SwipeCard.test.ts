import { fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { SwipeCard } from './SwipeCard';

jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => 'Swipeable');

test('a touch that has gone 20 points up or down starts no swipe, and the next one may', () => {
  render(
    createElement(SwipeCard, {
      label: 'Flat',
      valueText: '',
      recordId: 1,
      testID: 'card',
      onPress() {},
      children: null,
    }),
  );
  const touch = (event: string, pageY: number) => {
    fireEvent(screen.getByTestId('card'), event, { nativeEvent: { touches: [{ pageY }] } });
    return screen.UNSAFE_getByType(Swipeable).props.enabled;
  };

  expect([touch('touchStart', 100), touch('touchMove', 85), touch('touchMove', 75)]).toEqual([true, true, false]);
  expect([touch('touchMove', 100), touch('touchCancel', 100)]).toEqual([false, true]);
});
