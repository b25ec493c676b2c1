/*
 * Merges the tours of all features into one table keyed by screen name. If two groups named the
 * same screen, the later spread would replace the earlier tour whole, not field by field.
 */
import { agentTours } from './agents';
import { alertTours } from './alerts';
import { analysisTours } from './analysis';
import { assistantTours } from './assistant';
import { contactTours } from './contacts';
import { homeTours } from './home';
import { mapTours } from './map';
import { notificationTours } from './notifications';
import { settingsTours } from './settings';
import type { Tours } from './tour';
import { valuationEntryTours } from './valuationEntry';

export const tours: Tours = {
  ...agentTours,
  ...alertTours,
  ...analysisTours,
  ...assistantTours,
  ...contactTours,
  ...mapTours,
  ...notificationTours,
  ...homeTours,
  ...settingsTours,
  ...valuationEntryTours,
};
