export interface Position {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  timeoutMs: number;
  /** Lets Android offer to switch the device's location on. Set this only if the user has asked for their position. */
  mayOfferToSwitchOn: boolean;
}

export interface Location {
  /**
   * The position, with high accuracy. iOS asks for the permission by itself; on Android request it first. Rejects with
   * a `LocationError` if the permission is refused or the time is up.
   */
  getCurrentPosition(options: PositionOptions): Promise<Position>;
}

export class LocationError extends Error {
  readonly code: 'UNAUTHORIZED' | 'TIMEOUT';

  constructor(code: LocationError['code']) {
    super(`No position: ${code}`);
    this.code = code;
  }
}
