export type { ActionButtonItem, ActionButtonList } from './actionButton';
export * from './detailLists';
export * from './shortcuts';
export * from './tabLists';
