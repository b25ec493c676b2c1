import type { Unsubscribe } from '../listeners';

export interface Connectivity {
  /** Reports the present state, then every change. `null` means that the system does not know. */
  subscribe(listener: (isConnected: boolean | null) => void): Unsubscribe;
}
