export type { Call } from './call';
export { encrypted } from './encryption';
export { Fields } from './fields';
export { refuse } from './refusal';
export { del, get, post, put } from './routing';
export { defineStore, type ReadState } from './store';
