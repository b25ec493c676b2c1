declare const setProcessZone: (zone: string) => void;

/** Moves the device, with its `Date` and `Intl`, to a zone until the test file ends. */
export const setDeviceZone = (zone: string) => setProcessZone(zone);
