import { simulator } from '../simulator';
import type { Badge } from './interface';

export const badge: Badge = {
  setCount: (count) => simulator.write('badge', { count }),
};
