export type { ActionButtonConfig, ActionButtonItem, ActionButtonList } from './actionButton';
export type { ActionCallbacks } from './actions';
export * from './detailLists';
export * from './shortcuts';
export * from './tabLists';
