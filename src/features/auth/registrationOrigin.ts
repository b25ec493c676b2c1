/** Tells the service where an account was made or completed. */
export const registrationOrigin = { RefFunc: 0, RefUrl: 'mobile_registration' } as const;
