import { defineStore } from '../server';

export interface StoredAlert {
  Id: number;
  UserId: string;
  ContactIds: number[];
}

/** Everybody's listing alerts. */
export const alertsStore = defineStore((): { alerts: StoredAlert[] } => ({ alerts: [] }));
