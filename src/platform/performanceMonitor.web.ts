import type { PerformanceMonitor } from './interfaces/performanceMonitor';
import { simulator } from './simulator';

export const performanceMonitor: PerformanceMonitor = {
  start: () => simulator.record('performanceMonitor.start'),
};
