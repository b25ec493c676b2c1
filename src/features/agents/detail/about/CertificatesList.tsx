import { StyleSheet, View } from 'react-native';
import { Fact, Icon, ListFooter, NoData, ReadFailure, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { CertificateRecord } from '@/core/records/certificate';
import type { Request } from '@/core/requests';
import { certificateLines } from './certificateLines';

interface CertificatesListProps {
  read: Request<CertificateRecord[]>;
  onOpen: (url: string, title: string) => void;
}

export function CertificatesList({ read, onOpen }: CertificatesListProps) {
  const { t } = useLanguageContext();
  const certificates = read.data ?? [];

  if (read.isLoading) return <ListFooter />;
  if (certificates.length === 0) {
    return read.hasFailed ? <ReadFailure onRetry={read.reload} /> : <NoData text={t.locale.agent_nocert} />;
  }
  return (
    <View style={styles.list}>
      {read.hasFailed && <ReadFailure isCompact onRetry={read.reload} />}
      {certificates.map((item, index) => (
        <CertificateCard
          key={item.id ?? index}
          item={item}
          onPress={() => item.url && onOpen(item.url, item.title ?? '')}
        />
      ))}
    </View>
  );
}

function CertificateCard({ item, onPress }: { item: CertificateRecord; onPress: () => void }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { issuer, issued, education } = certificateLines(t, item);
  const title = item.title || t.locale.agent_certs_file;

  return (
    <TouchableOpacity
      testID="certificate"
      aria-label={title}
      aria-valuetext={[issuer, issued, education].filter(Boolean).join(', ')}
      hitSlop={0}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.backgroundSecond }]}
    >
      <Icon name="diploma" size={28} color={colors.text} />
      <View style={styles.column}>
        <Text type="label" numberOfLines={1}>
          {title}
        </Text>
        {issuer ? <Fact icon="projects" text={issuer} style={styles.fact} /> : null}
        <View style={styles.dates}>
          {issued ? <Fact icon="calendar" text={issued} style={styles.fact} /> : null}
          {education ? <Fact icon="graduate" text={education} style={styles.fact} /> : null}
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  column: { flex: 1, gap: 3 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 3 },
  fact: { gap: 5, maxWidth: '100%' },
});
