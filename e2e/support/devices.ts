/**
 * For `test.use(...)`. Journeys run as an iPhone unless they, or `E2E_DEVICE=androidTablet`, say otherwise.
 * The insets are what the system bars cover; Android's lower one has three buttons.
 */
export const devices = {
  iPhone: { os: 'ios', viewport: { width: 402, height: 874 }, insets: { top: 62, bottom: 34 } },
  androidPhone: { os: 'android', viewport: { width: 384, height: 832 }, insets: { top: 40, bottom: 48 } },
  androidTablet: { os: 'android', viewport: { width: 1280, height: 800 }, insets: { top: 24, bottom: 48 } },
} as const;

/** For `test.use(...)`: with the animations that the other journeys do without. */
export const withMotion = { contextOptions: { reducedMotion: 'no-preference' } } as const;

export const defaultDevice = process.env.E2E_DEVICE === 'androidTablet' ? devices.androidTablet : devices.iPhone;
