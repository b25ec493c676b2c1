import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import {
  Divider,
  Icon,
  InvestmentIndicator,
  InvestmentScoreExplanation,
  Panel,
  Text,
  TouchableOpacity,
} from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { getPoints, type InvestmentPointKey } from './investmentPoints';

interface InvestmentAnalysisProps {
  item: ComparableDetailRecord;
  /** Called when the user taps a group's header. */
  onPress: () => void;
}

/** A listing's investment score, and the four groups of points behind it. Only one group is open at a time. */
export function InvestmentAnalysis({ item, onPress }: InvestmentAnalysisProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [openIndex, setOpenIndex] = useState<number | null>(0);
  const total = item.InvestmentAnalysis?.InvestmentTotalPoint;

  function toggle(index: number) {
    onPress();
    setOpenIndex(index === openIndex ? null : index);
  }

  return (
    <Panel testID="investment-analysis">
      <View style={[styles.row, styles.summary]}>
        <InvestmentIndicator point={total} size={88} strokeWidth={9} fontSize={30} />
        <View style={[styles.fill, styles.lines]}>
          <Text role="heading" weight="semiBold" size={18}>
            {t.locale.investment_score}
          </Text>
          <Text size={13} color={colors.textLight}>
            {t.locale.investment_score_desc}
          </Text>
        </View>
      </View>
      {typeof total === 'number' && <InvestmentScoreExplanation currentScore={total} marginTop={10} />}
      {getPoints(item, t, language).map(({ head, point, keys }, index) => (
        <Fragment key={head}>
          <Divider />
          <TouchableOpacity
            aria-label={point === undefined ? head : `${head}, ${Math.round(point)}`}
            aria-expanded={index === openIndex}
            onPress={() => toggle(index)}
            style={styles.row}
          >
            <Icon name={index === openIndex ? 'minus-small-2' : 'chevron-down'} size={18} color={colors.textLight} />
            <Text weight="semiBold" size={16} style={styles.fill}>
              {head}
            </Text>
            <InvestmentIndicator point={point} size={43} fontSize={15} />
          </TouchableOpacity>
          {index === openIndex && keys.map((row) => <PointRow key={row.name} {...row} />)}
        </Fragment>
      ))}
    </Panel>
  );
}

function PointRow({ name, text, isGood, info }: InvestmentPointKey) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const answer = isGood ? t.locale.Evet : t.locale.Hayır;

  return (
    <Animated.View
      accessible
      aria-label={[name, text ?? answer, info].filter(Boolean).join(', ')}
      entering={FadeIn}
      style={[styles.point, styles.lines, { backgroundColor: colors.backgroundLight }]}
    >
      <View style={styles.row}>
        <Text weight="medium" size={14} style={styles.fill}>
          {name}
        </Text>
        {text && <Text weight="semiBold">{text}</Text>}
        {isGood !== undefined && (
          <Icon name={isGood ? 'check' : 'close'} size={15} color={isGood ? colors.green : colors.red} />
        )}
      </View>
      {info && (
        <Text size={13} color={colors.textLight}>
          {info}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  summary: { gap: 15 },
  fill: { flex: 1 },
  lines: { gap: 4 },
  point: { padding: 10, borderRadius: 10 },
});
