import { exchange, formatPrice } from '@/core/format';
import type { AlertListItem } from '@/core/records/alert';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { type ContactRecord, ContactType } from '@/core/records/contact';
import type { ValuationListItem } from '@/core/records/valuationList';
import { type CurrencyRates, currencyToSymbol } from '@/core/reference';
import { toContactId } from '@/services/calendar';

type Property = Pick<ValuationListItem, 'FinalValuation' | 'Contacts'>;
type Currency = number | undefined;
type Rates = CurrencyRates | null | undefined;

const count = <Row>(rows: readonly Row[], test: (row: Row) => boolean) => rows.filter(test).length;
const hasContacts = ({ Contacts }: { Contacts?: readonly unknown[] | null }) => !!Contacts?.length;

export function agendaFigures(events: readonly Pick<CalendarEventItem, 'start'>[], now: number) {
  const starts = events.map(({ start }) => new Date(start).getTime());
  return { total: events.length, upcoming: count(starts, (at) => at > now), past: count(starts, (at) => at < now) };
}

export function contactFigures(
  contacts: readonly ContactRecord[],
  events: readonly Pick<CalendarEventItem, 'contactId'>[],
) {
  const idsWithEvent = new Set(events.map(({ contactId }) => toContactId(contactId)));
  return {
    total: contacts.length,
    buyers: count(contacts, ({ Types }) => Types.includes(ContactType.Buyer)),
    sellers: count(contacts, ({ Types }) => Types.includes(ContactType.Seller)),
    withValuation: count(contacts, ({ PropertyCount }) => PropertyCount > 0),
    withAlert: count(contacts, ({ AlertCount }) => AlertCount > 0),
    withEvent: count(contacts, ({ Id }) => idsWithEvent.has(Id)),
    /** Not the contacts stored as favourites, but those that have a valuation, an alert or a type. */
    favorites: count(
      contacts,
      ({ PropertyCount, AlertCount, Types }) => PropertyCount > 0 || AlertCount > 0 || Types.length > 0,
    ),
  };
}

export function alertFigures(alerts: readonly AlertListItem[]) {
  return { total: alerts.length, withContacts: count(alerts, hasContacts) };
}

/** `total` is the service's own count. The other figures cover only the rows that it sent. */
export function propertyFigures(
  answer: { TotalCount?: number; Properties?: Property[] | null },
  currency: Currency,
  rates: Rates,
) {
  const all = answer.Properties ?? [];
  const linked = all.filter(hasContacts);
  /** Amounts in a currency without an exchange rate are left out. */
  const sum = (rows: Property[], field: 'ValueMax' | 'RentValueMax') =>
    rows.reduce((total, { FinalValuation: valuation }) => {
      const { CurrencyId, [field]: amount } = valuation ?? {};
      return total + Math.round((CurrencyId && amount && exchange(amount, CurrencyId, currency, rates)) || 0);
    }, 0);

  return {
    total: answer.TotalCount ?? 0,
    withContacts: linked.length,
    value: sum(all, 'ValueMax'),
    rent: sum(all, 'RentValueMax'),
    linkedValue: sum(linked, 'ValueMax'),
    linkedRent: sum(linked, 'RentValueMax'),
  };
}

/** Returns a short text such as "12,5M ₺". The amount must already be in the given currency. */
export function formatCurrency(amount: number, currency: Currency): string {
  if (!amount) return '0';
  return `${formatPrice(currency, currency, amount, undefined, true)} ${currencyToSymbol[currency ?? 0] ?? ''}`.trim();
}
