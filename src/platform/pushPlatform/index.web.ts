import { createListeners } from '../listeners';
import { permissions } from '../permissions';
import { simulator } from '../simulator';
import type { PushPlatform } from './interface';

const presses = createListeners<void>();

simulator.on('pushPress', (payload) => {
  simulator.write('push', { lastPayload: typeof payload === 'string' ? payload : JSON.stringify(payload) });
  presses.emit();
});

export const pushPlatform: PushPlatform = {
  start: () => simulator.record('pushPlatform.start'),
  setContactKey(contactKey) {
    simulator.perform('pushPlatform.setContactKey', contactKey);
    const isSignOut = !contactKey && simulator.read('push').contactKey !== '';
    simulator.write('push', { contactKey, ...(isSignOut && { inbox: [] }) });
  },
  setLogStatus: (isOn) => simulator.perform('pushPlatform.setLogStatus', isOn),
  sendDeviceEvent: async (table, fields) => simulator.perform('pushPlatform.sendDeviceEvent', table, fields),
  async promptForPushNotifications() {
    simulator.perform('pushPlatform.promptForPushNotifications');
    return (await permissions.request('notifications')) === 'granted';
  },
  async getUserPermission() {
    simulator.check('pushPlatform.getUserPermission');
    return simulator.read('push').userPermission;
  },
  async setUserPermission(userPermission) {
    simulator.perform('pushPlatform.setUserPermission', userPermission);
    simulator.write('push', { userPermission });
  },
  showRealTimeInApp: (screenName) => simulator.perform('pushPlatform.showRealTimeInApp', screenName),
  async getInboxMessages(offset, count) {
    simulator.perform('pushPlatform.getInboxMessages', offset, count);
    return simulator.read('push').inbox.slice(offset, offset + count);
  },
  async setInboxMessageAsClicked(id) {
    simulator.perform('pushPlatform.setInboxMessageAsClicked', id);
    const inbox = simulator
      .read('push')
      .inbox.map((each) => (each.smsg_id === id ? { ...each, is_clicked: true } : each));
    simulator.write('push', { inbox });
  },
  async getLastPushPayload() {
    simulator.check('pushPlatform.getLastPushPayload');
    const { lastPayload } = simulator.read('push');
    simulator.write('push', { lastPayload: null });
    return lastPayload;
  },
  onNotificationClicked: presses.add,
};
