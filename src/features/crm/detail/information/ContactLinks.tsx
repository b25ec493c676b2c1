import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, Icon, Panel, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { chatLink, safeOpenURL, shareMessage } from '@/core/links';
import { useWrite } from '@/core/requests';
import { useConfirmUnfollow } from '@/features/contacts';
import { device } from '@/platform/device';
import { getPrimaryPhone } from '@/services/contacts';
import type { Contact } from '../useContact';
import { messageLink } from './links';

/** The buttons to follow the contact, to write to them and to share their details. */
export function ContactLinks({
  contact: { item, isFollowBusy, performFollow, performUnfollow },
}: {
  contact: Contact;
}) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const confirmUnfollow = useConfirmUnfollow();
  const sharing = useWrite();
  const phone = getPrimaryPhone(item);

  async function unfollow() {
    if (await confirmUnfollow([item])) await performUnfollow();
  }

  // `shareMessage` logs its own failure.
  const share = () =>
    sharing.run(() => shareMessage(`${item.Name} ${item.Surname}: ${phone}`, t.locale.contact_information));

  return (
    <Panel>
      {item.Following ? (
        <Link
          icon="close"
          title={t.locale.assist_stopfollow}
          color={colors.red}
          isBusy={isFollowBusy}
          onPress={unfollow}
        />
      ) : (
        <Link icon="check-double" title={t.locale.assist_follow} isBusy={isFollowBusy} onPress={performFollow} />
      )}
      <Divider />
      <Link icon="comment" title={t.locale.assist_message} onPress={() => safeOpenURL(t, messageLink(phone))} />
      <Divider />
      <Link icon="whatsapp" title="WhatsApp" onPress={() => safeOpenURL(t, chatLink(phone, device.region))} />
      <Divider />
      <Link icon="share" title={t.locale.detial_share} isBusy={sharing.isBusy} onPress={share} />
    </Panel>
  );
}

interface LinkProps {
  icon: IconName;
  title: string;
  color?: string;
  isBusy?: boolean;
  onPress: () => void;
}

function Link({ icon, title, color, isBusy = false, onPress }: LinkProps) {
  const { colors } = useThemeContext();
  const tint = color ?? colors.tavorinBlue;

  return (
    <TouchableOpacity aria-label={title} aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={styles.link}>
      {isBusy ? (
        <ActivityIndicator size="small" color={tint} />
      ) : (
        <>
          <Icon name={icon} size={18} color={tint} />
          <Text size={16} weight="semiBold" color={tint}>
            {title}
          </Text>
        </>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ link: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 10 } });
