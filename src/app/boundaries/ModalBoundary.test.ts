import { act, render } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { createStore, LanguageProvider, useStore } from '@/contexts';
import { ModalBoundary } from './ModalBoundary';

let mockFailure: { visible: boolean; setIsModalVisible: (isVisible: boolean) => void } | undefined;

jest.mock('@/components', () => ({
  ReadFailure: () => null,
  Modal(props: PropsWithChildren<NonNullable<typeof mockFailure>>) {
    mockFailure = props;
    return null;
  },
}));

test.each([
  ['only while open tells of each failure', false, true],
  ['even while closed can be closed for good', true, false],
])('a modal that throws %s', (_, throwsWhileClosed, tellsAgain) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore(() => ({ isOpen: true }));
  function Broken() {
    if (useStore(store).isOpen || throwsWhileClosed) throw new Error('Broken');
    return null;
  }
  const onClose = () => store.set({ isOpen: false });
  render(createElement(ModalBoundary, { onClose }, createElement(Broken)), { wrapper: LanguageProvider });
  expect(mockFailure?.visible).toBe(true);

  act(() => mockFailure?.setIsModalVisible(false));
  expect(store.get().isOpen).toBe(false);

  act(() => store.set({ isOpen: true }));
  expect(mockFailure?.visible).toBe(tellsAgain);
});
