export type * from './actionButton';
