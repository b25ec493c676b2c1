import { fillPlaceholders, type LanguageFile } from '@/locales';

/** Adds the place to the heading as the language does: "Averages Kadıköy/Moda", in Spanish "Medias: Kadıköy/Moda". */
export function headingAt({ locale }: LanguageFile, heading: string, place: string | null | undefined): string {
  return place ? fillPlaceholders(locale.heading_at, { heading, place }) : heading;
}
