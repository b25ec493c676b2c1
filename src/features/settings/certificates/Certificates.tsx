import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Button,
  CircleButton,
  Divider,
  DocumentViewer,
  Icon,
  LoadingIndicator,
  Note,
  ReadFailure,
  Text,
  TouchableOpacity,
  View,
} from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { formatDate, formatDateString, isDateSet } from '@/core/format';
import type { IconName } from '@/core/icons';
import { showMessage } from '@/core/messages';
import type { CertificateRecord, UserCertificates } from '@/core/records/certificate';
import { useRequest, useWrite } from '@/core/requests';
import { deleteCertificate, getCertificates } from '../api';
import { Section } from '../parts/Section';
import { SettingsPage } from '../parts/SettingsPage';
import { CertificateModal } from './CertificateModal';

const SHORT_DATE = { year: 'numeric', month: 'numeric', day: 'numeric' } as const;

export function Certificates() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const userId = useUserContext().user?.information.id.value ?? '';
  const [viewed, setViewed] = useState<CertificateRecord>();
  const [isViewerShown, setIsViewerShown] = useState(false);
  const [form, setForm] = useState({ isVisible: false, showing: 0 });

  const list = useRequest((signal) => getCertificates(userId, signal), {
    key: userId,
    enabled: userId !== '',
    onError(error) {
      console.error('Error fetching certificates:', error);
      showMessage({ message: t.locale.update_myprofile2, type: 'danger' });
    },
  });
  const certificates = list.data?.certificates ?? [];
  const removal = useWrite<CertificateRecord['id']>('runsAlongside');

  function view(certificate: CertificateRecord) {
    setViewed(certificate);
    setIsViewerShown(true);
  }

  function remove({ id }: CertificateRecord) {
    void removal.run(() => deleteCertificate(id), {
      name: id,
      logLine: 'Error deleting certificate:',
      failureMessage: t.locale.update_myprofile2,
      onDone() {
        list.setData((held) => ({ ...held, certificates: held?.certificates?.filter((other) => other.id !== id) }));
        void list.reload();
      },
    });
  }

  function showAdded(answer: UserCertificates) {
    if (answer.certificates?.length && !list.hasFailed) list.setData(() => answer);
    else void list.reload();
  }

  return (
    <SettingsPage title={t.locale.agent_certs} intro={t.locale.certificates_intro}>
      <Section title={t.locale.add_new_certificate} note={t.locale.certificates_add_info}>
        <Button icon="plus" onPress={() => setForm(({ showing }) => ({ isVisible: true, showing: showing + 1 }))}>
          {t.locale.cert_add}
        </Button>
      </Section>
      <Divider />
      <Section title={t.locale.your_certificates}>
        {list.isLoading && <LoadingIndicator text={t.locale.loading} />}
        {list.hasFailed && <ReadFailure isCompact={certificates.length > 0} onRetry={list.reload} />}
        {certificates.map((certificate, position) => (
          <CertificateRow
            key={certificate.id ?? `at ${position}`}
            certificate={certificate}
            isDeleting={removal.isRunning(certificate.id)}
            onView={() => view(certificate)}
            onDelete={() => remove(certificate)}
          />
        ))}
        {certificates.length === 0 && !list.isLoading && !list.hasFailed && (
          <View style={styles.empty}>
            <Icon name="diploma" size={56} color={colors.border} />
            <Text type="label">{t.locale.no_certs_added}</Text>
            <Note>{t.locale.no_certs_added_info}</Note>
          </View>
        )}
      </Section>
      {!!viewed?.url && (
        <DocumentViewer
          visible={isViewerShown}
          url={viewed.url}
          label={viewed.title ?? ''}
          onClose={() => setIsViewerShown(false)}
        />
      )}
      <CertificateModal
        userId={userId}
        {...form}
        onClose={(closed) => setForm((held) => (held.showing === closed ? { ...held, isVisible: false } : held))}
        onAdded={showAdded}
      />
    </SettingsPage>
  );
}

function CertificateRow({
  certificate,
  isDeleting,
  onView,
  onDelete,
}: {
  certificate: CertificateRecord;
  isDeleting: boolean;
  onView: () => void;
  onDelete: () => void;
}) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { id, url, description, educator, city, educationHour } = certificate;
  const title = certificate.title || t.locale.agent_certs_file;
  const day = (date: string | null | undefined) =>
    isDateSet(date) ? formatDateString(formatDate(date), language, SHORT_DATE) : '';
  const issued = day(certificate.certificateDate);
  const period = [day(certificate.educationStartDate), day(certificate.educationEndDate)].filter(Boolean).join(' - ');
  const education = `${period} ${Number(educationHour) ? `(${educationHour} ${t.locale.hour})` : ''}`.trim();
  const issuer = educator && (city ? `${educator} / ${city}` : educator);

  return (
    <View testID="certificate" backgroundColor={colors.backgroundSecond} style={styles.row}>
      <TouchableOpacity
        aria-label={title}
        aria-valuetext={[description, issuer, issued, education].filter(Boolean).join(', ')}
        disabled={!url}
        onPress={onView}
        style={styles.viewer}
      >
        <Icon name="diploma" size={28} color={colors.tavorinBlue} />
        <View style={styles.details}>
          <Text type="label">{title}</Text>
          {description ? (
            <Text type="d1" numberOfLines={2}>
              {description}
            </Text>
          ) : null}
          {issuer ? <Fact icon="bank" text={issuer} /> : null}
          {issued ? <Fact icon="calendar" text={issued} /> : null}
          {education ? <Fact icon="graduate" text={education} /> : null}
        </View>
      </TouchableOpacity>
      <CircleButton
        iconName="trash"
        label={`${t.locale.delete}: ${title}`}
        iconColor={colors.red}
        isLoading={isDeleting}
        disabled={!id}
        onPress={onDelete}
      />
    </View>
  );
}

function Fact({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.fact}>
      <Icon name={icon} size={12} color={colors.textLight} />
      <Text size={12} color={colors.textLight} style={styles.details}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 10, paddingVertical: 30 },
  row: { flexDirection: 'row', alignItems: 'center', padding: 12, borderRadius: 12 },
  viewer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  details: { flex: 1, gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
