import { resultWith } from '@testing/valuationRecords';
import { Currencies } from '@/core/reference';
import { completeContact } from '@/services/contacts';
import { agendaFigures, contactFigures, formatCurrency, propertyFigures } from './figures';

test('an event that starts at the moment of counting is neither upcoming nor past', () => {
  const events = ['09', '10', '11', '12'].map((hour) => ({ start: `2024-03-10T${hour}:00:00Z` }));
  expect(agendaFigures(events, Date.parse('2024-03-10T10:00:00Z'))).toEqual({ total: 4, upcoming: 2, past: 1 });
});

test('a contact is counted once however many events it has, and an alert alone makes it a favourite', () => {
  const contacts = [{ Id: 1, Types: [10, 20] }, { Id: 2, AlertCount: 1 }, { Id: 3 }].map(completeContact);
  const events = ['1', '1', '9', 'none', undefined].map((contactId) => ({ contactId }));

  expect(contactFigures(contacts, events)).toEqual({
    ...{ total: 3, buyers: 1, sellers: 1, withValuation: 0 },
    ...{ withAlert: 1, withEvent: 1, favorites: 2 },
  });
});

test('properties are summed in the user’s currency, as far as it has a rate, but counted by the service', () => {
  const valued = (CurrencyId: number) => resultWith({ CurrencyId, ValueMax: 1000.4, RentValueMax: 10 });
  const Properties = [
    { FinalValuation: valued(Currencies.Try) },
    { FinalValuation: valued(Currencies.Usd), Contacts: [{ Id: 1 }] },
    { FinalValuation: valued(Currencies.Undefined) },
    { FinalValuation: valued(Currencies.Gbp) },
    { FinalValuation: null, Contacts: [{ Id: 2 }] },
  ];
  const rates = { [Currencies.Try]: 1, [Currencies.Usd]: 30 };

  expect(propertyFigures({ TotalCount: 1200, Properties }, Currencies.Try, rates)).toEqual({
    ...{ total: 1200, withContacts: 2 },
    ...{ value: 31_012, rent: 310, linkedValue: 30_012, linkedRent: 300 },
  });
});

test.each([
  [0, Currencies.Try, '0'],
  [12_500_000, Currencies.Try, '12,5M ₺'],
  [950, Currencies.Gbp, '950'],
])('%d in currency %d shows as %s', (amount, currency, text) => {
  expect(formatCurrency(amount, currency)).toBe(text);
});
