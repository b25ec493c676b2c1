import { contactTours } from './contacts';
import { notificationTours } from './notifications';
import type { Tours } from './tour';

export const tours: Tours = {
  ...contactTours,
  ...notificationTours,
};
