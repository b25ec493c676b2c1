import type { ContactRecord, PropertyContactLink } from '@/core/records/contact';

/**
 * What a confirmed choice means for a property's links. Only a contact that the picker could show can have been
 * unticked: without access to the contacts the choice is empty, and that must not remove every link.
 */
export function linkChanges(links: PropertyContactLink[], chosen: ContactRecord[], shown: ContactRecord[]) {
  const has = (contacts: ContactRecord[], id: number) => contacts.some(({ Id }) => Id === id);
  return {
    added: chosen.filter(({ Id }) => !links.some(({ ContactId }) => ContactId === Id)),
    removed: links.filter(({ ContactId }) => has(shown, ContactId) && !has(chosen, ContactId)),
  };
}
