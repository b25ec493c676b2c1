// Each export is one slice of the simulated device: a JSON record with its sample values.

export * from './accounts';
export * from './addressBook';
export * from './calendars';
export * from './device';
export * from './localNotifications';
export * from './otherApps';
export * from './permissions';
export * from './push';
export * from './shortcuts';
export * from './speech';
