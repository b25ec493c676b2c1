import type { App } from './app';

/** The reminders that wait on the device, soonest first. */
export async function pendingReminders(app: App) {
  const { pending } = await app.device.read('localNotifications');
  return pending.sort((a, b) => a.fireAt - b.fireAt);
}

/** The app is closed, the reminder shows, and the user presses it. */
export async function launchFromReminder(app: App, id: string): Promise<void> {
  const pending = await pendingReminders(app);
  const pressed = pending.find((reminder) => reminder.id === id);
  if (!pressed) throw new Error(`No reminder "${id}" is pending`);
  await app.device.write('localNotifications', {
    pending: pending.filter((reminder) => reminder !== pressed),
    launchPress: { data: pressed.data },
  });
  await app.restart();
}
