/*
 * Shows one contact card whose follow action flips a local flag. The record is completed again
 * from that flag on every render, so the card receives the new Following value.
 */
import { useState } from 'react';
import { ContactCard } from '@/features/contacts/directory/ContactCard';
import { completeContact } from '@/services/contacts';

export default function ContactSwipe() {
  const [Following, setFollowing] = useState(false);
  const item = completeContact({ Name: 'Kerem', Phone1: '+905445151515', Following });

  return <ContactCard item={item} onFollow={async () => setFollowing(!Following)} />;
}
