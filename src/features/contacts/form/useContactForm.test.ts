import { openContactsApp, PATIENTLY } from '@testing/contactsApp';
import { sandbox } from '@testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { flashMessages } from '@/core/messages';
import { noteWindow } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { useContactForm } from './useContactForm';

const lastMessage = () => flashMessages.getCurrent()?.message;

async function openApp() {
  const { contexts, show } = await openContactsApp();
  const shown: { form?: ReturnType<typeof useContactForm> } = {};
  function Form({ contact }: { contact?: ContactRecord }) {
    shown.form = useContactForm({ initialContactForm: contact, onClose() {} });
    return null;
  }

  const close = () => show();
  return {
    close,
    /** Opens the form and returns the fields that it starts with. */
    open(name?: string) {
      close();
      const contact = contexts.book?.serverData.find(({ Name }) => Name === name);
      show(createElement(Form, { contact }));
      return shown.form?.form;
    },
    type: (fields: Partial<ContactRecord>) => act(() => shown.form?.change(fields)),
    save: () => act(async () => void shown.form?.save()),
  };
}

test('a closed form that could not be saved has its text again, also after another form, and never over a later save', async () => {
  const { open, close, type, save } = await openApp();
  function failSlowly() {
    sandbox().fail('/Contacts/Update', { delay: 300 }, { times: 1 });
    sandbox().fail('/Contacts/Update', 500, { times: 1 });
  }

  failSlowly();
  open('Elif');
  type({ Surname: 'First' });
  await save();
  close();
  await waitFor(() => expect(lastMessage()).toBe('Error saving contact'), PATIENTLY);
  open('Ahmet');
  expect(open('Elif')?.Surname).toBe('First');

  failSlowly();
  await save();
  expect(open('Elif')?.Surname).toBe('Şahin');
  type({ Surname: 'Second' });
  await save();
  close();
  await waitFor(() => expect(lastMessage()).toBe('Contact updated successfully'), PATIENTLY);
  expect(open('Elif')?.Surname).toBe('Second');
});

test('whoever has gone on to another window is told of a duplicate, and not asked', async () => {
  const { open, type, save } = await openApp();
  open();
  type({ Name: 'Nil', Phone1: '+905334202202' });
  const saving = save();
  const closeWindow = noteWindow();
  await saving;
  await waitFor(() => expect(lastMessage()).toMatch(/already exists: Elif/), PATIENTLY);
  closeWindow();
});
