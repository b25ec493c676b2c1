export * from './areaPaths';
export * from './chat';
export * from './open';
export * from './share';
export * from './site';
export * from './sitePages';
export * from './slugify';
export * from './webHost';
