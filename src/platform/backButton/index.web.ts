import { simulator } from '../simulator';
import type { BackButton } from './interface';

let handlers: (() => boolean)[] = [];

const press = () => void handlers.some((handler) => handler());
let stopListening: (() => void) | undefined;

export const backButton: BackButton = {
  subscribe(handler) {
    handlers = [handler, ...handlers];
    stopListening?.();
    stopListening = simulator.on('backPress', press);
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
};
