/** An event as the calendar shows it. */
export interface CalendarEventItem {
  id: string;
  title: string;
}

/** The device calendar that the app keeps for each event category. */
export type CategoryCalendars = Readonly<Record<string, { id: string }>>;
