import { sandbox } from '@testing/sandbox';
import { removeAllCache } from '@/core/storage';
import { serviceAddPropertyContact, serviceRemovePropertyContact } from '@/services/contacts/api';
import { deleteValuation } from '@/services/valuationList';
import { fetchListingsByPhone, fetchPortfolio } from './api';

const PORTFOLIO = /GetContactTasinmazList/;
const { signal } = new AbortController();

test('a listing that is sent twice shows once, and a missing row or id does no harm', async () => {
  sandbox().answer(/Phone/i, { Data: [{ TavorinId: 7 }, null, { Title: 'Nameless' }, { TavorinId: 7 }] });
  expect(await fetchListingsByPhone('+90532', signal)).toEqual([{ TavorinId: 7 }]);
});

test.each([
  ['deleted', /tasinmaz$/, () => deleteValuation(7)],
  ['linked with a contact', /AddContactsToTasinmaz/, () => serviceAddPropertyContact(7, [1])],
  ['unlinked', /RemoveContactsFromTasinmaz/, () => serviceRemovePropertyContact([3])],
])("a contact's portfolio is cached until a valuation is %s", async (_, route, change) => {
  await removeAllCache();
  sandbox().answer(PORTFOLIO, { Properties: [{ Id: 7 }] });
  sandbox().answer(route, { Succsessful: true });

  await fetchPortfolio(1, signal);
  await fetchPortfolio(1, signal);
  await change();
  await fetchPortfolio(1, signal);

  expect(sandbox().requestsTo(PORTFOLIO)).toHaveLength(2);
});
