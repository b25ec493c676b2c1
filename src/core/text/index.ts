export * from './avatars';
export * from './phoneNumbers';
export * from './records';
export * from './stripTags';
export * from './validators';
export * from './words';
