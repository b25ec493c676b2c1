import type { Badge } from './interfaces/badge';
import { simulator } from './simulator';

export const badge: Badge = {
  setCount: (count) => simulator.write('badge', { count }),
};
