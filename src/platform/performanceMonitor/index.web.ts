import { simulator } from '../simulator';
import type { PerformanceMonitor } from './interface';

export const performanceMonitor: PerformanceMonitor = {
  start: () => simulator.record('performanceMonitor.start'),
};
