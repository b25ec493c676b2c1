import { fillPlaceholders, type LanguageFile } from '@/locales';

/** "Averages Kadıköy/Caferağa", in the order and with the marks of the language. */
export function headingAt({ locale }: LanguageFile, heading: string, place: string | null | undefined): string {
  return place ? fillPlaceholders(locale.heading_at, { heading, place }) : heading;
}
