import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { TouchableOpacity } from '../primitives/TouchableOpacity';
import { dropShadow } from '../styles/colors';
import type { TutorialStep } from './tutorialStep';

export interface TutorialCardProps {
  steps: readonly TutorialStep[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Called when the user has skipped or finished the tour. */
  onEnd: (how: 'skipped' | 'finished') => void;
  /** Uses smaller texts and less space, for a tour in a pane of the split screen. */
  isCompact?: boolean;
  cardWidth: number;
}

export function TutorialCard({ steps, index, onIndexChange, onEnd, isCompact = false, cardWidth }: TutorialCardProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const step = steps[index];
  const isLast = index === steps.length - 1;
  if (!step) return null;

  function skip() {
    haptics.trigger('impactMedium');
    onEnd('skipped');
  }

  function turn(by: number) {
    haptics.trigger('impactLight');
    if (index + by < steps.length) return onIndexChange(index + by);
    haptics.trigger('notificationSuccess');
    onEnd('finished');
  }

  return (
    <View
      aria-live="polite"
      style={[
        styles.card,
        { width: cardWidth, backgroundColor: colors.inputBackground, borderColor: colors.borderSecond },
        isCompact && styles.compact,
        dropShadow(colors.realBlack, { opacity: 0.25, radius: 8, offset: 4 }),
      ]}
    >
      <View style={styles.row}>
        <View style={[styles.badge, { backgroundColor: colors.tavorinRed }]}>
          <Icon name={step.icon} size={20} color={colors.alwaysWhite} />
        </View>
        <Text role="heading" size={isCompact ? 16 : 18} weight="bold" numberOfLines={2} style={styles.title}>
          {step.title}
        </Text>
      </View>
      <Text size={isCompact ? 13 : 15} color={colors.textLight} style={{ lineHeight: isCompact ? 18 : 22 }}>
        {step.description}
      </Text>
      <View style={styles.dots}>
        {steps.map((each) => (
          <View
            key={each.title}
            style={[styles.dot, { backgroundColor: each === step ? colors.tavorinRed : colors.borderSecond }]}
          />
        ))}
      </View>
      <View style={styles.row}>
        <TouchableOpacity onPress={skip} style={styles.skip}>
          <Text color={colors.textLight}>{t.locale.skip}</Text>
        </TouchableOpacity>
        {index > 0 && (
          <TouchableOpacity onPress={() => turn(-1)} backgroundColor={colors.borderSecond} style={styles.pill}>
            <Text weight="semiBold">{t.locale.previous}</Text>
          </TouchableOpacity>
        )}
        <TouchableOpacity onPress={() => turn(1)} backgroundColor={colors.tavorinRed} style={styles.pill}>
          <Text weight="semiBold" color={colors.alwaysWhite}>
            {isLast ? t.locale.finish : t.locale.next_a}
          </Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 500, gap: 14, padding: 20, borderRadius: 16, borderWidth: 1 },
  compact: { gap: 7, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  skip: { marginRight: 'auto', paddingVertical: 8 },
  pill: { paddingHorizontal: 16, paddingVertical: 9, borderRadius: 20 },
});
