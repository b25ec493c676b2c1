/** The number by which the service and the app name a language. */
export const Languages = { Tr: 1, En: 2, Es: 3, Pt: 4 } as const;
export type Languages = (typeof Languages)[keyof typeof Languages];

export const LanguageCodes = { Tr: 'tr', En: 'en', Es: 'es', Pt: 'pt' } as const;
export type LanguageCodes = (typeof LanguageCodes)[keyof typeof LanguageCodes];
