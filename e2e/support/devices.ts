/** For `test.use(...)`. Journeys run as an iPhone unless they, or `E2E_DEVICE=androidTablet`, say otherwise. */
export const devices = {
  iPhone: { os: 'ios', viewport: { width: 402, height: 874 } },
  androidPhone: { os: 'android', viewport: { width: 384, height: 832 } },
  androidTablet: { os: 'android', viewport: { width: 1280, height: 800 } },
} as const;

export const defaultDevice = process.env.E2E_DEVICE === 'androidTablet' ? devices.androidTablet : devices.iPhone;
