import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { Modal } from 'react-native';
import { system } from '../system';
import { ModalWindow } from '.';

test.each([true, false])('iOS closes a window by a pull only if it may be swiped away (%s)', (allowSwipeDismissal) => {
  const onRequestClose = jest.fn();
  const { UNSAFE_getByType } = render(
    createElement(ModalWindow, { isSetAside: false, allowSwipeDismissal, onRequestClose }),
  );

  UNSAFE_getByType(Modal).props.onRequestClose?.();
  expect(onRequestClose).toHaveBeenCalledTimes(allowSwipeDismissal || system.isAndroid ? 1 : 0);
});
