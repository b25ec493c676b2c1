import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, ThemeProvider, UserProvider, useLanguageContext } from '@/contexts';
import { parseLocaleNumber } from '@/core/format';
import { findLanguage } from '@/core/options';
import { Languages } from '@/locales';
import { createForm } from './createForm';
import { NumberField } from './NumberField';

const wrapper = ({ children }: PropsWithChildren) =>
  [ThemeProvider, UserProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );

test('a figure that was typed with a comma is the same in another language', async () => {
  const form = createForm({ height: '' });
  const seen = {} as ReturnType<typeof useLanguageContext>;
  function Page() {
    Object.assign(seen, useLanguageContext());
    return createElement(NumberField<'height', { height: string }>, {
      ...{ form, name: 'height', title: 'step2_hmax', allowDecimal: true },
    });
  }
  render(createElement(Page), { wrapper });
  await act(async () => seen.setLanguage(findLanguage(Languages.Tr) ?? seen.language));

  fireEvent(screen.getByDisplayValue(''), 'focus');
  let shown = '';
  for (const text of ['1', '12', '12,', '12,5']) {
    fireEvent.changeText(screen.getByDisplayValue(shown), text);
    shown = text;
  }
  expect(screen.getByDisplayValue('12,5')).toBeTruthy();
  expect(parseLocaleNumber(form.get().height, 'en-US')).toBe(12.5);
});
