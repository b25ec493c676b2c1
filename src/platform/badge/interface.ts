export interface Badge {
  /**
   * The number on the app's icon; 0 clears it. Android launchers count the notifications in the tray, so there 0 removes
   * those too, except reminders, which the user may not have seen. Never fails.
   */
  setCount(count: number): void;
}
