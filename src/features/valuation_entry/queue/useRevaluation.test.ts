import { propertiesStore } from '@sandbox/data/properties';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, UserProvider } from '@/contexts';
import { flashMessages } from '@/core/messages';
import type { PropertyRecord } from '@/core/records/property';
import { setStorageItem } from '@/core/storage';
import { announceSignOut } from '@/services/signOutEvent';
import { announceStored, onStored } from '@/services/storedProperty';
import { useRevaluation } from './useRevaluation';

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, children));

// A sign-out ends the polls for the values, which would otherwise go on after the tests.
afterAll(() => announceSignOut());

async function openProperty() {
  await setStorageItem('token', JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  const records = sandbox()
    .state(propertiesStore)
    .properties.map(({ record }) => record);
  const record = records.find(({ CreatorId }) => CreatorId === sampleAccounts.owner.id);
  if (!record) throw new Error('The sample owner has no property.');

  const { result } = renderHook(() => useRevaluation(), { wrapper });
  const revalue = (edit?: (latest: PropertyRecord) => PropertyRecord) =>
    act(async () => result.current.startValuation({ Id: record.Id }, { edit, reloadsUser: false, onValuated() {} }));
  const sent = () => sandbox().requestsTo('/valuationqueue', 'POST').at(-1)?.body;
  return { record, revalue, sent };
}

test('a property is sent as the service holds it now, and its page hears what was accepted', async () => {
  const { record, revalue, sent } = await openProperty();
  const heard = jest.fn();
  const stop = onStored(record.Id, heard);
  record.Age = 33;
  const answer = sandbox().fail('/tasinmaz', 'stall', { method: 'GET' });

  await revalue((latest) => ({ ...latest, Room: 9 }));
  // The property that is sent replaces the whole record, so it must include a note that was stored during the read.
  announceStored(record.Id, { Note: 'Corner plot' });
  answer();

  await waitFor(() => expect(sent()).toMatchObject({ Id: record.Id, Age: 33, Room: 9, Note: 'Corner plot' }));
  await waitFor(() => expect(heard).toHaveBeenLastCalledWith(expect.objectContaining({ Age: 33, Room: 9 })));
  stop();
});

test('nothing is sent, and the user is told, when the property cannot be read', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { revalue, sent } = await openProperty();
  sandbox().fail('/tasinmaz', 502, { method: 'GET' });
  await revalue();

  await waitFor(() =>
    expect(flashMessages.getCurrent()).toMatchObject({
      message: expect.stringMatching(/^There was an error updating/),
    }),
  );
  expect(sent()).toBeUndefined();
});
