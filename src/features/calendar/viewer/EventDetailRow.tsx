/*
 * Shows a label above one flowing text in which the links can be pressed. The caller cuts the text
 * into segments beforehand; plain ones are put in as strings and the others become nested texts,
 * so that links wrap together with the words around them.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, sharedStyles, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import type { ClickableLink, ClickableSegment } from './clickableText';

/**
 * The keys are the link types of `ClickableLink`, so a new type there needs an icon here.
 */
const ICONS = { phone: 'phone', email: 'envelope', url: 'link-alt' } as const;

/** A labelled text whose links can be pressed. */
export function EventDetailRow({ label, segments }: { label: string; segments: readonly ClickableSegment[] }) {
  const { colors } = useThemeContext();

  return (
    <View style={sharedStyles.gap5}>
      <Text size={14} weight="medium" color={colors.textLight}>
        {label}
      </Text>
      <Text style={styles.content}>
        {segments.map((segment, index) =>
          segment.type === 'text' ? segment.content : <ClickableContent key={index} {...segment} />,
        )}
      </Text>
    </View>
  );
}

function ClickableContent({ type, content, href }: ClickableLink) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  // The no-break space keeps the icon on the same line as the start of the link's text.
  return (
    <Text role="link" aria-label={content} onPress={() => safeOpenURL(t, href, colors)}>
      <Icon name={ICONS[type]} size={13} color={colors.tavorinBlue} />
      {'\u00a0'}
      <Text color={colors.tavorinBlue} style={styles.link}>
        {content}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { lineHeight: 24 },
  link: { textDecorationLine: 'underline' },
});
