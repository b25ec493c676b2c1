import type { IconName } from '@/core/icons';
import type { SelectOption } from '@/core/options';
import type { CalendarCategory } from '@/core/records/calendarEvent';
import { themeColors } from '@/core/theme/palette';
import type { LanguageFile, TextKey } from '@/locales';

/** A device calendar belongs to the app if its title contains this word, in exactly this spelling. */
export const PRODUCT_WORD = 'Tavorin';

export const DEFAULT_CATEGORY: CalendarCategory = 'PORTFOLIO';

/**
 * Every list shows the categories in this order. Their codes are stored in the app and in the notes of device events.
 */
export const CALENDAR_CATEGORIES: readonly CalendarCategory[] = ['PORTFOLIO', 'BUYER', 'SELLER', 'OFFICIAL', 'OTHER'];

export interface CalendarTypeInfo {
  /** The same in both themes. */
  color: string;
  icon: IconName;
  nameKey: TextKey;
  pluralKey: TextKey;
  shortKey: TextKey;
}

const colors = themeColors.light;

export const CALENDAR_TYPES: Readonly<Record<CalendarCategory, CalendarTypeInfo>> = {
  PORTFOLIO: {
    color: colors.calendarPortfolio,
    icon: 'home-alt',
    nameKey: 'portfolio_visit',
    pluralKey: 'portfolio_visits',
    shortKey: 'portfolio_short',
  },
  BUYER: {
    color: colors.calendarBuyer,
    icon: 'handshake',
    nameKey: 'buyer_meeting',
    pluralKey: 'buyer_meetings',
    shortKey: 'buyer_short',
  },
  SELLER: {
    color: colors.calendarSeller,
    icon: 'contract',
    nameKey: 'seller_meeting',
    pluralKey: 'seller_meetings',
    shortKey: 'seller_short',
  },
  OFFICIAL: {
    color: colors.calendarOfficial,
    icon: 'government',
    nameKey: 'official_proceeding',
    pluralKey: 'official_proceedings',
    shortKey: 'official_short',
  },
  OTHER: { color: colors.calendarOther, icon: 'circle', nameKey: 'Diğer', pluralKey: 'Diğer', shortKey: 'Diğer' },
};

export const isCalendarCategory = (value: unknown): value is CalendarCategory =>
  CALENDAR_CATEGORIES.some((category) => category === value);

export const getCalendarCategoryByColor = (color?: string) =>
  CALENDAR_CATEGORIES.find((category) => CALENDAR_TYPES[category].color === color);

export const getCalendarColorByCategory = (category: unknown) =>
  CALENDAR_TYPES[isCalendarCategory(category) ? category : 'OFFICIAL'].color;

export const getCalendarIconByCategory = (category: unknown): IconName =>
  isCalendarCategory(category) ? CALENDAR_TYPES[category].icon : 'circle';

/** The title of the category's device calendar. */
export const getCalendarTitleByCategory = (category: CalendarCategory, t: LanguageFile) =>
  `${PRODUCT_WORD} | ${t.locale[CALENDAR_TYPES[category].pluralKey]}`;

export const calendarCategoryOptions = (t: LanguageFile): SelectOption<CalendarCategory>[] =>
  CALENDAR_CATEGORIES.map((value) => {
    const { nameKey, color } = CALENDAR_TYPES[value];
    return { label: t.locale[nameKey], value, color };
  });
