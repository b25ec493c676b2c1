import type { Unsubscribe } from '../listeners';

/** Android's back key and back gesture. */
export interface BackButton {
  /**
   * The handler added last is called first. If it returns true, nothing else happens. If no handler returns true, the
   * navigator goes back.
   */
  subscribe(handler: () => boolean): Unsubscribe;
}
