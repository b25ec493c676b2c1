import type { ContactRecord, PropertyContactLink } from '@/core/records/contact';

interface Choice {
  /** The links as they were when the picker was opened. */
  opened: readonly PropertyContactLink[];
  chosen: readonly ContactRecord[];
  /**
   * The contacts that the picker could show. Only these can have been unticked. Without access to the contacts there
   * are none.
   */
  shown: readonly ContactRecord[];
}

/**
 * What a confirmed choice changes in the property's links. `links` are the latest, which another device may have
 * changed since the picker was opened.
 */
export function linkChanges(links: readonly PropertyContactLink[], { opened, chosen, shown }: Choice) {
  const isLinked = (by: readonly PropertyContactLink[], id: number) => by.some(({ ContactId }) => ContactId === id);
  const has = (contacts: readonly ContactRecord[], id: number) => contacts.some(({ Id }) => Id === id);
  const added = chosen.filter(({ Id }) => !isLinked(opened, Id) && !isLinked(links, Id));
  const removed = links.filter(({ ContactId: id }) => isLinked(opened, id) && has(shown, id) && !has(chosen, id));
  const kept = links.filter((link) => !removed.includes(link));
  return { added, removed, contactIds: [...kept.map(({ ContactId }) => ContactId), ...added.map(({ Id }) => Id)] };
}
