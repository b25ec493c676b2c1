import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomActionButtonList, Layout, ReadFailure, sharedStyles, useListingSelection } from '@/components';
import { useContactsContext, useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useCloseScreen, useScreenParams } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { Calendar } from '@/features/calendar';
import { completeContact, contactKey } from '@/services/contacts';
import { ContactActions } from './detail/ContactActions';
import { ContactHeader } from './detail/ContactHeader';
import { contactTabList } from './detail/contactTabs';
import { Information } from './detail/information/Information';
import { Alarms } from './detail/lists/Alarms';
import { Living } from './detail/lists/Living';
import { Portfolio } from './detail/lists/Portfolio';
import { Shared } from './detail/lists/Shared';
import { TabRow } from './detail/TabRow';
import { useContact } from './detail/useContact';

/** One contact, and everything that is linked with it. */
export function ContactDetail() {
  const { item, contactId, tab } = useScreenParams('ContactDetail');
  if (!item) return <MissingContact />;

  const opened = completeContact({ ...item, Id: contactId ?? item.Id });
  // If this screen is already open, `navigate` shows another contact in it by changing its parameters. The key then
  // starts the page anew.
  return <ContactPage key={contactKey(opened)} opened={opened} firstTab={tab} />;
}

function MissingContact() {
  const leave = useEffectEvent(useCloseScreen());
  useEffect(() => {
    showMessage({ message: 'Contact information not available', type: 'danger' });
    leave();
  }, []);
  return null;
}

function ContactPage({ opened, firstTab }: { opened: ContactRecord; firstTab?: string }) {
  const { t } = useLanguageContext();
  const { showContactShareSheet } = useContactsContext();
  const contact = useContact(opened);
  const { selection, selectionProps, deselect } = useListingSelection();
  const tabs = contactTabList(t);
  const [tab, setTab] = useState(tabs.find(({ value }) => value === firstTab)?.value ?? 'information');
  const { item } = contact;

  return (
    <Layout testID="contact-detail">
      <ContactHeader item={item} isLoading={contact.isLoadingBackend}>
        <TabRow tabs={tabs} activeTab={tab} following={item.Following} onSelect={setTab} />
      </ContactHeader>
      {contact.read.hasFailed && tab === 'information' && (
        <ReadFailure isCompact onRetry={contact.read.reload} style={styles.failure} />
      )}
      <View style={sharedStyles.flex1}>
        {tab === 'information' && <Information contact={contact} />}
        {tab === 'calendar' && <Calendar mode="agenda" item={item} following={item.Following} />}
        {tab === 'portfolio' && <Portfolio item={item} />}
        {tab === 'shared' && <Shared item={item} />}
        {tab === 'alarms' && <Alarms item={item} />}
        {tab === 'living' && <Living item={item} selectionProps={selectionProps} />}
      </View>
      {selection.length > 0 && (
        <BottomActionButtonList
          type="secondary"
          positionLeft
          onCancel={() => deselect(selection)}
          onPress={() => showContactShareSheet(selection, { onClear: deselect })}
        >
          {`${selection.length} ${t.locale.selected}`}
        </BottomActionButtonList>
      )}
      <ContactActions item={item} tab={tab} onEdited={contact.setItem} />
    </Layout>
  );
}

const styles = StyleSheet.create({ failure: { marginHorizontal: 12 } });
