import { fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { RichTextEditor } from './RichTextEditor';

jest.mock('@/platform/WebView', () => ({ WebView: 'WebView' }));
jest.mock('@/contexts', () => ({ useThemeContext: () => ({ colors: {} }), useLanguageContext: () => ({}) }));

test('what was typed last outlasts the page, but never replaces a newer text', () => {
  const onChange = jest.fn();
  const editor = (value: string) => createElement(RichTextEditor, { value, onChange, accessibilityLabel: 'Note' });
  const { rerender } = render(editor('Key'));
  const page = screen.getByLabelText('Note');
  const type = (result: string) => fireEvent(page, 'message', JSON.stringify({ type: 'draft', result }));

  fireEvent(page, 'load');
  type('Key at');
  fireEvent(page, 'load');
  expect(onChange.mock.calls).toEqual([['Key at']]);

  // The host takes what was typed, as the app is left for a moment.
  type('Key at the');
  rerender(editor('Key at the'));
  type('Key at the door');
  fireEvent(page, 'load');
  expect(onChange).toHaveBeenLastCalledWith('Key at the door');

  type('Key');
  rerender(editor('Key at the neighbour'));
  fireEvent(page, 'load');
  expect(onChange).toHaveBeenCalledTimes(2);
});
