import { permissions } from '../permissions';
import { system } from '../system';
import { LocationError } from './interface';

export async function requireLocationAccess() {
  const status = await (system.isIOS ? permissions.request('location') : permissions.check('location'));
  if (status !== 'granted') throw new LocationError('UNAUTHORIZED');
}
