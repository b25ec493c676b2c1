import type { Unsubscribe } from '../listeners';

/** Android's back key and back gesture. */
export interface BackButton {
  /** The latest handler is asked first. Returning true consumes the press; otherwise the navigator goes back. */
  subscribe(handler: () => boolean): Unsubscribe;
}
