/*
 * Drives `useCodeCheck` through one opening in which the user is faster than the service. The
 * answer to the send request is held back while the code is entered, then released. The check must
 * wait for the token, report the address as proven and close the sheet.
 */
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider } from '@/contexts';
import { endpoints } from '@/core/endpoints';
import { phoneChannel } from '../code/channels';
import { boxTextsOf } from '../code/codeBoxes';
import { useCodeCheck } from './useCodeCheck';

const wrapper = ({ children }: PropsWithChildren) => createElement(LanguageProvider, {}, children);

test('a code that reaches the user before the answer to its request is checked all the same', async () => {
  const onProven = jest.fn();
  const { result } = renderHook(() => useCodeCheck(phoneChannel, '+905320000001', onProven), { wrapper });
  // The send request stays open until the returned `answer` is called.
  const answer = sandbox().fail(endpoints.auth.sendCode, 'stall');
  sandbox().answer(endpoints.auth.validateCode, { success: true });

  act(() => result.current.open());
  // `sendCode` awaits a captcha token first, so the request does not go out at once.
  await waitFor(() => expect(sandbox().requestsTo(endpoints.auth.sendCode)).toHaveLength(1));
  act(() => result.current.entry.setTexts(boxTextsOf('123456')));
  answer();
  await waitFor(() => expect(onProven).toHaveBeenCalledWith('+905320000001'));
  // A check that had not waited would have sent an empty token, which the pattern /./ refuses.
  expect(sandbox().requestsTo(endpoints.auth.validateCode)).toMatchObject([
    { body: { verificationToken: expect.stringMatching(/./), code: '123456' } },
  ]);
  expect(result.current.isOpen).toBe(false);
});
