import type { ContactRecord, PropertyContactLink } from '@/core/records/contact';

interface Choice {
  /** The links as the picker was opened with them. */
  opened: readonly PropertyContactLink[];
  chosen: readonly ContactRecord[];
  /** Only a contact that the picker could show can have been unticked: without access to the contacts it shows none. */
  shown: readonly ContactRecord[];
}

/** What a confirmed choice means for a property's links as they are by now: another device may have changed them. */
export function linkChanges(links: readonly PropertyContactLink[], { opened, chosen, shown }: Choice) {
  const isLinked = (by: readonly PropertyContactLink[], id: number) => by.some(({ ContactId }) => ContactId === id);
  const has = (contacts: readonly ContactRecord[], id: number) => contacts.some(({ Id }) => Id === id);
  const added = chosen.filter(({ Id }) => !isLinked(opened, Id) && !isLinked(links, Id));
  const removed = links.filter(({ ContactId: id }) => isLinked(opened, id) && has(shown, id) && !has(chosen, id));
  const kept = links.filter((link) => !removed.includes(link));
  return { added, removed, contactIds: [...kept.map(({ ContactId }) => ContactId), ...added.map(({ Id }) => Id)] };
}
