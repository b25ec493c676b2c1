import { simulator } from '../simulator';
import { system } from '../system';
import type { PermissionName, Permissions } from './interface';

function statusOf(name: PermissionName) {
  const status = simulator.read('permissions')[name];
  return status === 'notDetermined' && system.isAndroid ? 'denied' : status;
}

export const permissions: Permissions = {
  async check(name) {
    simulator.check('permissions.check');
    return statusOf(name);
  },
  canAskAgain: async (name) => simulator.read('permissions')[name] === 'notDetermined',
  async request(name) {
    simulator.perform('permissions.request', name);
    if (simulator.read('permissions')[name] === 'notDetermined') {
      simulator.write('permissions', { [name]: simulator.read('permissionAnswers')[name] ?? 'granted' });
    }
    return statusOf(name);
  },
};
