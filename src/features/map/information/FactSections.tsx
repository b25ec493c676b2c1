import { StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import type { RiskScoreRecord } from '@/services/geography';
import { type Line, type PointFacts, parcelLines, unitLines, zoningLines } from './lines';

/** The hazard, the parcel and the zoning plan, each as soon as it is known. */
export function FactSections({ risk, parcel, zoningFeatures }: PointFacts) {
  const { t } = useLanguageContext();

  return (
    <>
      {risk && <Risk risk={risk} />}
      {parcel && (
        <View style={styles.section}>
          <Lines lines={parcelLines(parcel, t)} />
          {parcel.bb && (
            <View style={styles.unit}>
              <Text size={14} weight="semiBold">
                {t.locale.layout_valuation_bb_list0}
              </Text>
              <Lines lines={unitLines(parcel.bb.properties ?? {}, t)} />
            </View>
          )}
        </View>
      )}
      {zoningFeatures && (
        <View style={styles.section}>
          <Lines lines={zoningLines(zoningFeatures.attributes ?? {}, t)} />
        </View>
      )}
    </>
  );
}

function Risk({ risk }: { risk: RiskScoreRecord }) {
  const { t } = useLanguageContext();

  return (
    <View style={[styles.section, styles.row]}>
      <Item line={{ icon: 'risk', label: t.locale.layout_valuation_list0, value: '' }} />
      <TouchableOpacity role="link" onPress={() => safeOpenURL(t, risk.url)} style={styles.hazard}>
        <View style={[styles.swatch, { backgroundColor: risk.color }]} />
        <Text size={14} weight="semiBold" style={styles.link}>
          {risk.point} ({risk.rate})
        </Text>
      </TouchableOpacity>
    </View>
  );
}

function Lines({ lines }: { lines: Line[] }) {
  return (
    <View style={styles.row}>
      {lines.map((line) => (
        <Item key={line.label} line={line} />
      ))}
    </View>
  );
}

function Item({ line: { icon, label, value, isFaint } }: { line: Line }) {
  const { colors } = useThemeContext();

  return (
    <Text size={14} color={colors.textLight} style={styles.item}>
      {icon && <Icon name={icon} size={14} color={colors.textLight} />}
      {icon && ' '}
      {label.trim()}{' '}
      <Text size={14} weight="semiBold" color={isFaint ? colors.textLight : colors.text}>
        {value}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  item: { flexShrink: 1 },
  unit: { marginTop: 8, gap: 6 },
  hazard: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  swatch: { width: 12, height: 12 },
  link: { textDecorationLine: 'underline' },
});
