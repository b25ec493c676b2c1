import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren, type ReactNode } from 'react';
import { ConsultancyStatus } from '@/core/records/consultancy';
import { DataProvider } from '../DataContext';
import { LanguageProvider } from '../LanguageContext';
import { SocketProvider } from '../SocketContext';
import { UserProvider, useUserContext } from '../user/UserContext';
import { ConsultancyRequestsProvider, useConsultancyRequestsContext } from './ConsultancyRequestsContext';

let mockConnect: (connected: boolean) => void;

jest.mock('@/services/notificationSocket', () => ({
  openNotificationSocket(onChange: (connection: object) => void) {
    mockConnect = (connected) => onChange({ socket: { emit() {}, on() {}, off() {} }, connected });
    return () => {};
  },
}));

const providers = [LanguageProvider, DataProvider, UserProvider, SocketProvider, ConsultancyRequestsProvider];
const wrapper = ({ children }: PropsWithChildren) =>
  providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, {}, inner), children);

function answerWith(status: ConsultancyStatus) {
  const data = [{ id: { Value: 1 }, requestId: 1, status }];
  sandbox().answer(
    '/consultancy/getuseractiveconsultancies',
    { ownerConsultancies: { totalCount: 1, data } },
    { times: 1 },
  );
}

test('a request that has changed while the socket was down is caught up with, and stays on show meanwhile', async () => {
  const { result } = renderHook(() => ({ user: useUserContext(), ...useConsultancyRequestsContext() }), { wrapper });
  const status = () => result.current.consultancyRequestList?.ownerConsultancies.data[0]?.status;
  answerWith(ConsultancyStatus.Awaiting);
  act(() => result.current.user.setFingerPrint('visitor'));
  await act(result.current.fetchConsultancyRequests);
  act(() => mockConnect(true));

  answerWith(ConsultancyStatus.ClosedLost);
  for (const connected of [false, true]) act(() => mockConnect(connected));
  expect([status(), result.current.isLoading]).toEqual([ConsultancyStatus.Awaiting, false]);
  await waitFor(() => expect(status()).toBe(ConsultancyStatus.ClosedLost), { timeout: 5000 });
});
