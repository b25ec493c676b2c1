/** Stands in for a tab that the app does not have yet. */
export function PendingTab() {
  return null;
}
