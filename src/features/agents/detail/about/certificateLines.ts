import { formatDate, isDateSet } from '@/core/format';
import type { CertificateRecord } from '@/core/records/certificate';
import type { LanguageFile } from '@/locales';

/** The date in the format of the device, whatever the app's language. */
const dayOf = (serviceTime: string | null | undefined) =>
  isDateSet(serviceTime) ? formatDate(serviceTime).toLocaleDateString() : '';

/** The lines under a certificate's title. A line without data is an empty text. */
export function certificateLines(t: LanguageFile, certificate: CertificateRecord) {
  const { educator, city } = certificate;
  const start = dayOf(certificate.educationStartDate);
  const end = dayOf(certificate.educationEndDate);
  const hours = Number(certificate.educationHour);
  const duration = hours ? ` (${hours} ${t.locale.hour})` : '';

  return {
    issuer: [educator, city].filter(Boolean).join(' /'),
    issued: dayOf(certificate.certificateDate),
    education: start || end ? `${start || '…'} - ${end || '…'}${duration}` : '',
  };
}
