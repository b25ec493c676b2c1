/*
 * Opens the drawer and looks it over, then opens the history dialog and its first entry that
 * begins with "Agents near".
 */
import { openDrawer } from '../frame';
import { lookOver, type Tours, visit } from './tour';

export const assistantTours: Tours = {
  AI: {
    async explore(page) {
      const drawer = await openDrawer(page);
      await lookOver(page, 'the drawer');
      if (!(await visit(drawer.getByRole('button', { name: 'Ilvar History' })))) return;
      await visit(page.getByRole('dialog', { name: 'Ilvar History' }).getByRole('button', { name: /^Agents near/ }));
    },
  },
};
