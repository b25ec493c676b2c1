export * from './areaPaths';
export * from './open';
export * from './share';
export * from './site';
export * from './slugify';
export * from './webHost';
