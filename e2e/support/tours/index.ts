import { contactTours } from './contacts';
import type { Tours } from './tour';

export const tours: Tours = {
  ...contactTours,
};
