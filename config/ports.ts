/** The browser build is served here, and the sandbox's three origins on the ports after it. */
export const APP_PORT = Number(process.env.TAVORIN_PORT || 4400);
export const SANDBOX_PORT = APP_PORT + 1;
