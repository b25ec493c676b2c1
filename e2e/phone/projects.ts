import { MODES } from '../../testing/handset/builds';
import { devices } from '../support/devices';

/** Each journey runs on each bundle, but one that is tagged `@development` on no release. */
export const projects = MODES.flatMap((mode) =>
  [devices.androidPhone, devices.iPhone].map((phone) => ({
    name: `${phone.os}-${mode}`,
    grepInvert: mode === 'release' ? /@development/ : undefined,
    use: { os: phone.os, mode, phone },
  })),
);
