import { StyleSheet } from 'react-native';
import { Fact, sharedStyles, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { WidgetTexts } from './useWidgetTexts';

interface DetailsProps {
  title: string;
  texts: WidgetTexts;
}

export function AgentDetails({ title, texts }: DetailsProps) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.column}>
      <Text weight="semiBold" numberOfLines={1}>
        {title}
      </Text>
      <Text size={13} color={colors.textLight} numberOfLines={1}>
        {texts.lead}
      </Text>
      <Facts lines={texts.lines} />
    </View>
  );
}

export function ListingDetails({ title, texts }: DetailsProps) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.column}>
      <View style={styles.line}>
        <Text weight="semiBold" numberOfLines={1} style={[sharedStyles.flexGrow1, styles.shrink]}>
          {title}
        </Text>
        {texts.duration !== '' && (
          <View backgroundColor={colors.backgroundDark} style={styles.tag}>
            <Text weight="medium" size={11} color={colors.textLight}>
              {texts.duration}
            </Text>
          </View>
        )}
      </View>
      <Text weight="semiBold" numberOfLines={1}>
        {texts.lead}
        {texts.unitPrice !== '' && <Text size={12} color={colors.textLight}>{`  ${texts.unitPrice}`}</Text>}
      </Text>
      <Facts lines={texts.lines} />
    </View>
  );
}

/** If the facts of a line do not fit, only the first fact is cut, which is usually the longest. */
const Facts = ({ lines }: Pick<WidgetTexts, 'lines'>) =>
  lines.map(
    (facts, line) =>
      facts.length > 0 && (
        <View key={line} style={[styles.line, styles.facts]}>
          {facts.map(({ icon, text }, index) => (
            <Fact key={icon} icon={icon} text={text} size={12} style={index === 0 && styles.shrink} />
          ))}
        </View>
      ),
  );

const styles = StyleSheet.create({
  column: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { gap: 5 },
  shrink: { flexShrink: 1 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: -8,
    marginRight: -8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 12,
  },
});
