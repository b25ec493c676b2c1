import { StyleSheet, View } from 'react-native';
import { Icon, OnLoadImage, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { RequestProgress } from './statusStyles';

const AVATAR_SIZE = 56;

interface PartyProps {
  title: string;
  subtitle: string;
  /** The address of the person's photo. Without one, a grey user icon is shown. */
  avatarUrl?: string;
  /** If the request has an outcome, it is shown in a line of its own. */
  progress?: RequestProgress;
  onPress?: () => void;
}

/** The person on the other side of a request. */
export function Party({ title, subtitle, avatarUrl, progress, onPress }: PartyProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const outcome = progress?.outcome && t.locale[progress.outcome];

  const content = (
    <>
      {avatarUrl === undefined ? (
        <View style={[styles.avatar, styles.figure, { backgroundColor: colors.iconBackground }]}>
          <Icon name="user" size={24} color={colors.textLight} />
        </View>
      ) : (
        <View>
          <OnLoadImage uri={avatarUrl} style={styles.avatar} />
          <View style={[styles.dot, { backgroundColor: colors.green, borderColor: colors.backgroundSecond }]} />
        </View>
      )}
      <View style={styles.texts}>
        <Text weight="semiBold" numberOfLines={3}>
          {title}
        </Text>
        <Text size={12} color={colors.textLight}>
          {subtitle}
        </Text>
        {outcome && (
          <Text size={12} weight="medium" color={colors[progress.color]}>
            {outcome}
          </Text>
        )}
      </View>
    </>
  );

  return onPress ? (
    <TouchableOpacity
      role="link"
      aria-label={title || subtitle}
      aria-valuetext={[subtitle, outcome].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.row}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2, overflow: 'hidden' },
  figure: { alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', right: 0, bottom: 0, width: 16, height: 16, borderRadius: 8, borderWidth: 2 },
  texts: { flex: 1, gap: 2 },
});
