import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { Icon, Panel, Text, TextInput, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { type AutosavedNote, type NoteSaveStatus, useNoteAutosave } from './useNoteAutosave';

const MOST_CHARACTERS = 2000;
const PULSE = { duration: 200 };

const looks = {
  saving: { text: 'step4_saving', icon: undefined, color: 'tavorinBlue' },
  has_changes: { text: 'waiting', icon: 'clock', color: 'warningPrimary' },
  saved: { text: 'account_success', icon: 'check', color: 'green' },
} as const;

export function NoteCard(props: AutosavedNote) {
  const { t } = useLanguageContext();
  const { text, type, status, saveCount } = useNoteAutosave(props);

  return (
    <Panel>
      <View style={styles.heading}>
        <Text role="heading" type="labelBold">
          {t.locale.valuation_tab_notes}
        </Text>
        <StatusPill status={status} saveCount={saveCount} />
      </View>
      <TextInput
        aria-label={t.locale.valuation_tab_notes}
        placeholder={t.locale.add_notes}
        value={text}
        onChangeText={type}
        maxLength={MOST_CHARACTERS}
        multiline
        numberOfLines={5}
        textInputContainerStyle={styles.field}
      />
    </Panel>
  );
}

/** Shows whether the note is saved, and pulses once at each save. */
function StatusPill({ status, saveCount }: { status: NoteSaveStatus; saveCount: number }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const scale = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const { text, icon, color } = looks[status];
  const tint = colors[color];

  useEffect(() => {
    if (saveCount > 0) scale.set(withSequence(withTiming(1.1, PULSE), withTiming(1, PULSE)));
  }, [saveCount, scale]);

  return (
    <Animated.View role="status" style={[styles.pill, { backgroundColor: withOpacity(tint, 0.15) }, pulse]}>
      {icon ? (
        <Icon name={icon} size={12} color={tint} />
      ) : (
        <ActivityIndicator size="small" color={tint} style={styles.spinner} />
      )}
      <Text size={12} weight="semiBold" color={tint}>
        {t.locale[text]}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: { minHeight: 120, maxHeight: 200 },
  pill: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 9, borderRadius: 12 },
  spinner: { transform: [{ scale: 0.6 }] },
});
