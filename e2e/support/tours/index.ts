import { agentTours } from './agents';
import { alertTours } from './alerts';
import { assistantTours } from './assistant';
import { contactTours } from './contacts';
import { mapTours } from './map';
import { notificationTours } from './notifications';
import type { Tours } from './tour';

export const tours: Tours = {
  ...agentTours,
  ...alertTours,
  ...assistantTours,
  ...contactTours,
  ...mapTours,
  ...notificationTours,
};
