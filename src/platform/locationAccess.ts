import { LocationError } from './interfaces/location';
import { permissions } from './permissions';
import { system } from './system';

export async function requireLocationAccess() {
  const status = await (system.isIOS ? permissions.request('location') : permissions.check('location'));
  if (status !== 'granted') throw new LocationError('UNAUTHORIZED');
}
