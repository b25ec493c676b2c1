import { formatDate } from '@/core/format';
import type { CertificateRecord } from '@/core/records/certificate';
import type { LanguageFile } from '@/locales';

/** The date in the format of the device, whatever the app's language. */
function dayOf(serviceTime: string | null | undefined) {
  const date = formatDate(serviceTime);
  return Number.isNaN(date.getTime()) ? '' : date.toLocaleDateString();
}

/** The lines under a certificate's title. A line without data is an empty text. */
export function certificateLines(t: LanguageFile, certificate: CertificateRecord) {
  const { educator, city, educationStartDate: start, educationEndDate: end } = certificate;
  const hours = Number(certificate.educationHour);
  const duration = hours ? ` (${hours} ${t.locale.hour})` : '';

  return {
    issuer: [educator, city].filter(Boolean).join(' /'),
    issued: dayOf(certificate.certificateDate),
    education: start || end ? `${dayOf(start) || '…'} - ${dayOf(end) || '…'}${duration}` : '',
  };
}
