/*
 * Offers the two ways of acting on an event from its viewer: sending it to somebody as an
 * invitation, and opening its link or calling its contact. Both sections get the contact through
 * `contactDetailsOf`, so an invitation and the buttons work with the same details. Neither section
 * keeps state, and everything is worked out from the event on each render.
 */
import { StyleSheet, View } from 'react-native';
import { Button, InfoBox, sharedStyles } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { chatLink, safeOpenURL } from '@/core/links';
import type { CalendarEventItem, EventContactInfo } from '@/core/records/calendarEvent';
import { device } from '@/platform/device';
import {
  extractContactInfoFromNotes,
  formatPhoneForDisplay,
  handleEventShare,
  normalizePhoneForTel,
} from '@/services/calendar';
import { SectionTitle } from '../SectionTitle';
import { webLink } from './clickableText';

/**
 * The stored contact is taken as a whole once it has a phone or an e-mail address. With neither,
 * the details are read from the event's summary and title instead.
 */
function contactDetailsOf({ contactInfo, summary, title }: CalendarEventItem): EventContactInfo {
  return contactInfo?.phone || contactInfo?.email ? contactInfo : extractContactInfoFromNotes(summary, title);
}

export function ShareSection({ event }: { event: CalendarEventItem }) {
  const { t } = useLanguageContext();
  const { user } = useUserContext();

  /** The invitation is for the client, so its title names the agent as the person to meet. */
  function share() {
    const profile = user?.information.profile;
    // `filter(Boolean)` drops the parts of the name that are missing, so that no stray spaces are
    // left. Without a profile only the word for the profession remains.
    const agent = [t.locale.real_estate_agent, profile?.name, profile?.surName].filter(Boolean).join(' ');
    const title = `${t.locale.meeting_with}${agent}${t.locale.contact_meeting}`;
    // The new title goes into a copy, so the event on screen keeps its own. The contact is still
    // read from the original event, since its title is one of the sources.
    void handleEventShare({ ...event, title }, t, contactDetailsOf(event), user);
  }

  return (
    <View style={sharedStyles.gap10}>
      <InfoBox message={t.locale.calendar_sharing_disclaimer} containerStyle={sharedStyles.marginTop2_5} />
      <Button variant="primary" icon="share" onPress={share}>
        {t.locale.share_event}
      </Button>
    </View>
  );
}

export function QuickContact({ event }: { event: CalendarEventItem }) {
  const { t } = useLanguageContext();
  const { phone } = contactDetailsOf(event);
  const url = event.url.trim();
  // The address is trimmed first, so one made only of spaces counts as none. Without a phone and
  // an address the heading is left out too.
  if (!phone && !url) return null;

  // May be computed from an empty text when the event has only a link; the two buttons that use it
  // are drawn only if there is a phone.
  const number = normalizePhoneForTel(phone ?? '');
  const opens = (link?: string) => ({ variant: 'tertiary' as const, onPress: () => safeOpenURL(t, link) });

  return (
    <View style={sharedStyles.gap10}>
      <SectionTitle icon="user-settings" title={t.locale.quick_contact} />
      {!!url && (
        <Button icon="link-alt" {...opens(webLink(url).href)}>
          {t.locale.open_link}
        </Button>
      )}
      {!!phone && (
        <View style={styles.pair}>
          <Button icon="phone" size={14} {...opens(`tel:${number}`)} style={sharedStyles.flex1}>
            {formatPhoneForDisplay(phone)}
          </Button>
          <Button icon="whatsapp" size={14} {...opens(chatLink(number, device.region))} style={sharedStyles.flex1}>
            WhatsApp
          </Button>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 10 } });
