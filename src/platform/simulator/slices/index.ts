// Each export is one slice of the simulated device: a JSON record with its sample values.
export * from './device';
