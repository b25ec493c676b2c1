import { ContactAvatar, cardConstants } from '@/components';
import { useLanguageContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { Section } from './Section';
import { Strip, StripCard } from './Strip';

/** The contacts that the user has dealt with last. */
export function ContactList({ contacts }: { contacts: readonly ContactRecord[] }) {
  const { t } = useLanguageContext();
  if (contacts.length === 0) return null;

  return (
    <Section
      testID="home-contacts"
      title={t.locale.directory}
      onSeeAll={() => navigate('Assistant', { activeTab: 'contact' })}
    >
      <Strip
        rows={contacts}
        renderCard={(item) => (
          <StripCard
            key={`${item.Id} ${item.RecordId}`}
            name={item.Name}
            secondLine={item.Surname}
            onPress={() => navigate('ContactDetail', { item })}
          >
            <ContactAvatar contact={item} size={60} textSize={cardConstants.avatarFontSize} />
          </StripCard>
        )}
      />
    </Section>
  );
}
