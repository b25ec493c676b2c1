import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, CircleButton, Divider, DocumentViewer, Icon, Note, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { formatDateString } from '@/core/format';
import type { IconName } from '@/core/icons';
import { showMessage } from '@/core/messages';
import type { CertificateRecord } from '@/core/records/certificate';
import { useRequest } from '@/core/requests';
import { deleteCertificate, getCertificates } from '../api';
import { attempt } from '../attempt';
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
  const [isFormShown, setIsFormShown] = useState(false);

  const list = useRequest((signal) => getCertificates(userId, signal), {
    key: userId,
    enabled: userId !== '',
    onError(error) {
      console.error('Error fetching certificates:', error);
      showMessage({ message: t.locale.update_myprofile2, type: 'danger' });
    },
  });
  const certificates = list.data?.certificates ?? [];

  function view(certificate: CertificateRecord) {
    setViewed(certificate);
    setIsViewerShown(true);
  }

  async function remove({ id }: CertificateRecord) {
    if (await attempt(deleteCertificate(id), 'Error deleting certificate:', t.locale.update_myprofile2))
      await list.reload();
  }

  return (
    <SettingsPage title={t.locale.agent_certs} intro={t.locale.certificates_intro}>
      <Section title={t.locale.add_new_certificate} note={t.locale.certificates_add_info}>
        <Button icon="plus" onPress={() => setIsFormShown(true)}>
          {t.locale.cert_add}
        </Button>
      </Section>
      <Divider />
      <Section title={t.locale.your_certificates}>
        {certificates.map((certificate) => (
          <CertificateRow
            key={certificate.id}
            certificate={certificate}
            onView={() => view(certificate)}
            onDelete={() => remove(certificate)}
          />
        ))}
        {certificates.length === 0 && (
          <View style={styles.empty}>
            <Icon name="diploma" size={56} color={colors.border} />
            <Text type="label">{t.locale.no_certs_added}</Text>
            <Note>{t.locale.no_certs_added_info}</Note>
          </View>
        )}
      </Section>
      {viewed?.url && (
        <DocumentViewer
          visible={isViewerShown}
          url={viewed.url}
          label={viewed.title ?? ''}
          onClose={() => setIsViewerShown(false)}
        />
      )}
      <CertificateModal
        userId={userId}
        isVisible={isFormShown}
        setIsVisible={setIsFormShown}
        setCertificates={(answer) => list.setData(() => answer)}
      />
    </SettingsPage>
  );
}

function CertificateRow({
  certificate,
  onView,
  onDelete,
}: {
  certificate: CertificateRecord;
  onView: () => void;
  onDelete: () => void;
}) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { title, description, educator, city, certificateDate, educationStartDate, educationEndDate, educationHour } =
    certificate;
  const day = (date: string | null | undefined) => (date ? formatDateString(date, language, SHORT_DATE) : '');

  return (
    <View testID="certificate" backgroundColor={colors.backgroundSecond} style={styles.row}>
      <TouchableOpacity aria-label={title ?? undefined} onPress={onView} style={styles.viewer}>
        <Icon name="diploma" size={28} color={colors.tavorinBlue} />
        <View style={styles.details}>
          <Text type="label">{title}</Text>
          {description ? (
            <Text type="d1" numberOfLines={2}>
              {description}
            </Text>
          ) : null}
          {educator ? <Fact icon="bank" text={city ? `${educator} / ${city}` : educator} /> : null}
          {certificateDate ? <Fact icon="calendar" text={day(certificateDate)} /> : null}
          {educationStartDate || educationEndDate || educationHour ? (
            <Fact
              icon="graduate"
              text={`${day(educationStartDate)} - ${day(educationEndDate)} (${educationHour ?? 0} ${t.locale.hour})`}
            />
          ) : null}
        </View>
      </TouchableOpacity>
      <CircleButton iconName="trash" label={`${t.locale.delete}: ${title}`} iconColor={colors.red} onPress={onDelete} />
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
