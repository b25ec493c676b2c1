import type { DetachableLayerComponent } from './interface';

export const DetachableLayer: DetachableLayerComponent = ({ children }) => children;
