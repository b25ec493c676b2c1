import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button, ProgressBar, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { CHUNK_SIZE } from '@/services/contacts';
import type { SaveProgress } from './useFollowSync';

/** Covers the directory while its changes are sent. */
export function SyncOverlay({ chunksDone, chunkCount, contactCount, cancel }: SaveProgress) {
  const { colors, windowWidth } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View aria-live="polite" backgroundColor={colors.background} style={styles.cover}>
      <ActivityIndicator size="large" color={colors.text} />
      <Text type="h3">{t.locale.synching}</Text>
      {chunkCount > 0 && (
        <>
          <Text>{`${Math.min(chunksDone * CHUNK_SIZE, contactCount)} / ${contactCount} ${t.locale.contacts_processed}`}</Text>
          <View style={{ width: Math.min(windowWidth * 0.7, 200) }}>
            <ProgressBar
              aria-label={t.locale.synching}
              rate={Math.round((chunksDone / chunkCount) * 100)}
              backgroundColor={colors.tavorinRed}
            />
          </View>
        </>
      )}
      <Text size={13} color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {t.locale.synching_description}
      </Text>
      <Button variant="tertiary" onPress={cancel}>
        {t.locale.cancel}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    padding: 30,
  },
});
