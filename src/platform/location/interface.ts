export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /**
   * The position, with high accuracy. iOS asks for the permission by itself; on Android request it first.
   * Rejects with a `LocationError` when it is refused or the time is up.
   */
  getCurrentPosition(options: { timeoutMs: number }): Promise<Position>;
}

export class LocationError extends Error {
  readonly code: 'UNAUTHORIZED' | 'TIMEOUT';

  constructor(code: LocationError['code']) {
    super(`No position: ${code}`);
    this.code = code;
  }
}
