import { randomUUID } from 'node:crypto';
import type { ReadState } from '../server/store';
import type { AccountInformation } from './accounts';
import { type Account, accountsStore, createAccount } from './accounts';
import { normalised } from './challenges';
import { serverTime } from './time';

/** The accounts that use an e-mail address (one at most) or a phone number (any number of them). */
export function holdersOf(state: ReadState, address: string): Account[] {
  const wanted = normalised(address);
  return state(accountsStore).filter(
    ({ information }) => information.email.toLowerCase() === wanted || information.phoneNumber === wanted,
  );
}

type Newcomer = Partial<Record<'email' | 'phone' | 'password' | 'name' | 'surName', string>>;

/** A new account has no consents and no place. Without a name it is a "Guest". */
export function addAccount(
  state: ReadState,
  { email = '', phone = '', password, name = 'Guest', surName = '' }: Newcomer,
  information: Partial<Omit<AccountInformation, 'profile'>>,
  profile?: Partial<AccountInformation['profile']>,
): Account {
  const blank = { permissions: [], countryId: null, countryName: null, cityId: null, cityName: null };
  const account = createAccount(
    { id: randomUUID(), email, phone, password, name, surName },
    { ...blank, registrationDate: serverTime(), ...information },
    profile,
  );
  state(accountsStore).push(account);
  return account;
}
