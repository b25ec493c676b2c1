import { useRef, useState } from 'react';
import { useContactsContext, useUserContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest, useStableHandler, useWrite } from '@/core/requests';

type Edits = Partial<Pick<ContactRecord, 'Note' | 'Types'>>;

export type Contact = ReturnType<typeof useContact>;

/** A followed contact is shown as the book has it, so that changes made on other screens are never written over. */
function useShownRecord(opened: ContactRecord) {
  const { serverData, fetchContactDetail, syncContactRecordId } = useContactsContext();
  const [held, setItem] = useState(opened);
  const item = serverData.find(({ Id }) => Id === held.Id) ?? held;
  if (item !== held) setItem(item);

  /** The entry through which the contact was opened is the one on this device, whatever the service remembers. */
  async function load() {
    const record = await fetchContactDetail(item.Id);
    const { RecordId } = opened;
    if (record && RecordId && RecordId !== record.RecordId) await syncContactRecordId(record.Id, RecordId);
    return record;
  }

  const { isLoading } = useRequest(load, {
    key: item.Id,
    enabled: item.Id > 0,
    onError: (error) => console.error('❌ Error fetching contact detail:', error),
  });
  return { item, setItem, isLoading };
}

/** The contact of the detail screen, and the changes that its information tab makes. */
export function useContact(opened: ContactRecord) {
  const UserId = useUserContext().user?.information.id.value ?? '';
  const { fetchContactDetail, updateExistingContact, followPhoneContact, deleteContact } = useContactsContext();
  const { item, setItem, isLoading } = useShownRecord(opened);
  const [unsavedTypes, setUnsavedTypes] = useState<number[]>();
  const following = useWrite();
  const lastUpdate = useRef(Promise.resolve(true));

  /** One after the other, each on top of the last: the service refuses a second update while one runs. */
  function update(contact: ContactRecord, edits: Edits) {
    lastUpdate.current = lastUpdate.current.then(async () => {
      const current = (await fetchContactDetail(contact.Id)) ?? contact;
      return updateExistingContact({ ...current, ...edits, UserId }, current);
    });
    return lastUpdate.current;
  }

  /** Unfollowing also closes the note, and leaves nowhere to save it. */
  const saveNote = useStableHandler(async (Note: string) => item.Following && update(item, { Note }));

  async function performFollow() {
    const outcome = await following.run(() => followPhoneContact(item), {
      onDone: (followed) => followed && setItem(followed),
    });
    return outcome?.isDone ? outcome.answer : null;
  }

  async function performUnfollow() {
    await following.run(() => deleteContact(item, true), {
      onDone: (isUnfollowed) => isUnfollowed && setItem({ ...item, Id: 0, Following: false, Types: [] }),
    });
  }

  /** Only a followed contact has types, so any other is followed first. */
  async function updateContactTypes(Types: number[]) {
    const followed = item.Following ? item : await performFollow();
    if (!followed || [...Types].sort().join() === [...followed.Types].sort().join()) return;
    setUnsavedTypes(Types);
    await update(followed, { Types });
    setUnsavedTypes((latest) => (latest === Types ? undefined : latest));
  }

  return {
    item,
    setItem,
    /** Those just chosen show while they are saved. */
    types: unsavedTypes ?? item.Types,
    isLoadingBackend: isLoading || unsavedTypes !== undefined,
    isFollowBusy: following.isBusy,
    performFollow,
    performUnfollow,
    updateContactTypes,
    saveNote,
  };
}
