import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { useLanguageContext } from '@/contexts';
import { SHARE_ACTIONS, safeOpenURL, shareUrl } from '@/core/links';

/** Sends the link of a shared list through the system's share sheet, or opens its page. */
export function SharedListButtons({ url, onShare }: { url: string; onShare?: () => void }) {
  const { t } = useLanguageContext();

  async function send() {
    // `shareUrl` logs its own failure.
    const outcome = await shareUrl(url, t.locale.listings_found_for_you, t.locale.listings_found).catch(() => null);
    if (outcome?.action === SHARE_ACTIONS.SHARED) onShare?.();
  }

  return (
    <View style={styles.column}>
      <Button icon="share" size={13} hitSlop={2} onPress={send} style={styles.button}>
        {t.locale.detial_share}
      </Button>
      <Button
        variant="tertiary"
        icon="eye"
        size={13}
        hitSlop={2}
        onPress={() => safeOpenURL(t, url)}
        style={styles.button}
      >
        {t.locale.view}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  // The column makes both buttons as wide as the wider one. A width in per cent would take all the room in the row.
  button: { width: 'auto', height: 34, minHeight: 34, paddingVertical: 0, paddingHorizontal: 12 },
});
