export interface CertificateRecord {
  id?: number | string | null;
  /** The address of the uploaded document or picture. */
  url?: string | null;
  title?: string | null;
  description?: string | null;
  educator?: string | null;
  city?: string | null;
  certificateDate?: string | null;
  educationStartDate?: string | null;
  educationEndDate?: string | null;
  /** The app sends a string of digits. */
  educationHour?: number | string | null;
}

/** The answer of `getCert`. */
export interface UserCertificates {
  userId?: { value: string } | null;
  certificates?: CertificateRecord[] | null;
}
