export const BROWSER_BUILD = 'build/browser';
export const PHONE_BUILD = 'build/phones';
export const HANDSET_BUILD = 'build/handsets';
