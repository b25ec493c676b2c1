export const NotificationTypes = {
  Blog: 10,
  Alert: 20,
  TavorinProfile: 40,
  Contact: 50,
  ConsultancyRequested: 60,
  ConsultancyAcceptedOwner: 70,
  ConsultancyAssigned: 80,
  ConsultancyClosed: 90,
  ContactNotMadeOnTime: 100,
  ConsultancyRequestNotClosed: 110,
  RealEstateValuesChanged: 130,
  DeeplinkFromBackend: 200,
  DeeplinkFromDengage: 999,
} as const;

/** A notification of the service, or a message of the push platform's inbox. */
export interface NotificationRecord {
  id: number | string;
  /** One of `NotificationTypes`. */
  key?: number | null;
  title?: string | null;
  content?: string | null;
  /** What the notification is about: an id, a JSON text or an address, depending on `key`. */
  value?: string | null;
  createdDate?: string | null;
  isRead?: boolean | null;
  /** Only an inbox row has it. */
  smsg_id?: string;
}

export interface NotificationPage {
  mobileDeviceNotificationDtos?: ((Omit<NotificationRecord, 'id'> & { id?: number | string | null }) | null)[] | null;
  /** Counts the notifications on all pages. If the request names `keys`, it counts only those with such a `key`. */
  totalNotificationCount?: number | null;
  unReadNotificationCount?: number | null;
}
