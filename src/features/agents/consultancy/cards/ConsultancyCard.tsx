/*
 * Lays out one request card: date, number and status badge on top, then the progress steps, the
 * labelled moves, and a foot with the other party and round buttons. It decides nothing about the
 * request itself. The owner's and the agent's card pass in the progress, the buttons and the
 * party, and the presses run the handlers that came with them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton, Divider, Fact, Icon, Panel, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDate, formatDateTimeString } from '@/core/format';
import type { ConsultancyRequestRecord } from '@/core/records/consultancy';
import type { CardButton } from './cardButtons';
import { ProgressSteps } from './ProgressSteps';
import type { RequestProgress } from './statusStyles';

interface ConsultancyCardProps {
  request: ConsultancyRequestRecord;
  /**
   * Feeds both the badge and the steps, so the two show the same state.
   */
  progress: RequestProgress;
  /** Labelled buttons under the progress. */
  moves?: readonly CardButton[];
  /** Round buttons beside the other party. */
  buttons: readonly CardButton[];
  /** The other party. */
  children: ReactNode;
}

/** What the owner's and the agent's card have in common. */
export function ConsultancyCard({ request, progress, moves = [], buttons, children }: ConsultancyCardProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { badge } = progress;
  // Without a `requestId` this is undefined, which drops both the ticket line and the card's label
  // for screen readers. An id of 1042 reads "#1042".
  const number = request.requestId ? `#${request.requestId}` : undefined;
  const createdAt = formatDateTimeString(formatDate(request.createdDate), language);

  // The digits added to a colour are its opacity in hex: 20 is 32 of 255, about 13%, and 15 is 21
  // of 255, about 8%. This works only while the palette's colours are written as `#rrggbb`. Labels
  // serve as React keys, so they must differ within `moves` and within `buttons`. A disabled move
  // fades as a whole, while a disabled round button changes only its icon's colour.
  return (
    <Panel testID="consultancy-card" role="group" aria-label={number} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.facts}>
          {createdAt ? <Fact size={12} style={sharedStyles.gap5} icon="calendar" text={createdAt} /> : null}
          {number ? <Fact size={12} style={sharedStyles.gap5} icon="ticket" text={number} /> : null}
        </View>
        <View
          testID="consultancy-badge"
          style={[styles.badge, { backgroundColor: `${colors[badge.tint ?? badge.color]}20` }]}
        >
          <Text size={12} weight="semiBold" color={colors[badge.color]}>
            {t.locale[badge.text]}
          </Text>
        </View>
      </View>
      <ProgressSteps progress={progress} />
      {moves.length > 0 && (
        <View style={styles.moves}>
          {moves.map(({ label, icon, color, disabled, onPress }) => (
            <TouchableOpacity
              key={label}
              aria-label={label}
              disabled={disabled}
              onPress={onPress}
              style={[styles.move, { backgroundColor: `${colors[color]}15` }, disabled && styles.busy]}
            >
              <Icon name={icon} size={14} color={colors[color]} />
              <Text size={14} weight="semiBold" color={colors[color]}>
                {label}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
      <Divider />
      <View style={styles.foot}>
        {children}
        {buttons.map(({ label, icon, color, disabled, onPress }) => (
          <CircleButton
            key={label}
            label={label}
            disabled={disabled}
            onPress={onPress}
            iconName={icon}
            iconColor={disabled ? colors.textDisabled : colors[color]}
            iconBackgroundColor={`${colors[color]}15`}
          />
        ))}
      </View>
    </Panel>
  );
}

/**
 * A move is at least 44 high, and the radius of 22 is half of that, which gives it round ends.
 * Moves that do not fit on one line wrap onto the next.
 */
const styles = StyleSheet.create({
  card: { gap: 14, borderRadius: 16 },
  // If the badge does not fit beside the time, it goes below the time.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
  facts: { flexShrink: 1, gap: 4 },
  badge: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14 },
  moves: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  move: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 18, borderRadius: 22 },
  busy: { opacity: 0.5 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
