import { useState } from 'react';
import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest, useStableHandler, useWrite } from '@/core/requests';

export type Contact = ReturnType<typeof useContact>;

/**
 * The contact as the contacts context now holds it. A followed contact is also loaded from the service, since another
 * device may have changed it.
 */
function useShownRecord(opened: ContactRecord) {
  const { serverData, phoneContacts, isAuthorized, fetchContactDetail, syncContactRecordId, restoreNote } =
    useContactsContext();
  const [held, setItem] = useState(opened);
  // Only an unfollowed contact is looked up by the id of its address book entry. A followed contact may have the id of
  // an entry on another phone.
  const entryId = opened.Id === 0 ? opened.RecordId : undefined;
  const entry = phoneContacts.find(({ RecordId }) => RecordId && RecordId === entryId);
  const item = (held.Id === 0 ? entry : serverData.find(({ Id }) => Id === held.Id)) ?? held;
  if (item !== held) setItem(item);

  /**
   * Loads the contact. If it was opened through an entry of this device's address book, and the service has stored
   * another entry's id for it, the service is told the new id.
   */
  async function load() {
    // Restores an unsaved note at once, so that the user can go on typing. Restores it again below, in case another
    // device has changed the note.
    restoreNote(item);
    const record = await fetchContactDetail(item.Id);
    if (record) restoreNote(record);
    const { RecordId } = opened;
    if (record && RecordId && RecordId !== record.RecordId) await syncContactRecordId(record.Id, RecordId);
    return record;
  }

  const { isLoading, hasFailed, reload } = useRequest(load, { key: item.Id, enabled: isAuthorized && item.Id > 0 });
  return { item, setItem, isLoading, read: { hasFailed, reload } };
}

/** The contact of the detail screen, and the changes that its information tab makes. */
export function useContact(opened: ContactRecord) {
  const { updateExistingContact, followPhoneContact, deleteContact, contactDrafts, changeContactDraft } =
    useContactsContext();
  const { item, setItem, isLoading, read } = useShownRecord(opened);
  const following = useWrite();
  const draft = contactDrafts[item.Id] ?? {};
  /**
   * The note at the time of unfollowing. It is used if the contact is followed again, because an address book entry has
   * no note.
   */
  const [closedNote, setClosedNote] = useState<string>();

  /**
   * Saves nothing for an unfollowed contact. Unfollowing closes the note's field, which would save its text, but the
   * service no longer has the contact.
   */
  const saveNote = useStableHandler(
    async (Note: string) =>
      item.Following && updateExistingContact({ ...item, Note: draft.noteBase ?? item.Note }, { Note }),
  );

  async function performFollow() {
    const outcome = await following.run(() => followPhoneContact({ ...item, Note: closedNote ?? item.Note }), {
      onDone: (followed) => followed && setItem(followed),
    });
    return outcome?.isDone ? outcome.answer : null;
  }

  /**
   * The caller first asks the user to confirm, and a note may be saved meanwhile. `useStableHandler` makes this call
   * use the latest note.
   */
  const performUnfollow = useStableHandler(async () => {
    const note = draft.Note ?? item.Note;
    await following.run(() => deleteContact(item, true), {
      onDone(isUnfollowed) {
        if (!isUnfollowed) return;
        setClosedNote(note);
        setItem({ ...item, Id: 0, Following: false, Types: [] });
      },
    });
  });

  /** Only a followed contact has types, so any other is followed first. */
  async function updateContactTypes(Types: number[]) {
    const followed = item.Following ? item : await performFollow();
    const shown = draft.Types ?? followed?.Types ?? [];
    if (!followed || [...Types].sort().join() === [...shown].sort().join()) return;
    changeContactDraft(followed.Id, () => ({ Types }));
    // The request sends only the differences between `opened` and `Types`. The types shown may be an earlier choice
    // that is still being saved, and saving it may fail. So `opened` is made such that this request repeats the changes
    // of that choice. Example: "buyer" is saved, and "seller" was ticked and is still being saved. If the user now
    // ticks a third type, `opened` lacks "seller", and the request adds it as well.
    const opened = [...followed.Types, ...shown].filter(
      (type) => !Types.includes(type) || (followed.Types.includes(type) && shown.includes(type)),
    );
    await updateExistingContact({ ...followed, Types: opened }, { Types });
    changeContactDraft(followed.Id, (latest) => ({ Types: latest.Types === Types ? undefined : latest.Types }));
  }

  return {
    item,
    setItem,
    read,
    /** Types that were just chosen are shown while they are being saved. */
    types: draft.Types ?? item.Types,
    note: {
      note: item.Note,
      draft: draft.Note,
      setDraft: (change: (draft: string | undefined) => string | undefined) =>
        changeContactDraft(item.Id, ({ Note, noteBase }) => ({
          Note: change(Note),
          noteBase: Note === undefined ? item.Note : noteBase,
        })),
      save: saveNote,
    },
    isLoadingBackend: isLoading || draft.Types !== undefined,
    isFollowBusy: following.isBusy,
    performFollow,
    performUnfollow,
    updateContactTypes,
  };
}
