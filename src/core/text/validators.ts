const RUN = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`${RUN}(?:\.${RUN})*|.".+"`;
const DOMAIN = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
const EMAIL = new RegExp(`^(?:${LOCAL_PART})@(?:${DOMAIN})$`);

export const validateEmail = (text: string) => EMAIL.test(text);

// The password rules use some of these. Only unaccented Latin letters count as letters.
export const isInsideUpperCaseCharacter = (text: string) => /[A-Z]/.test(text);
export const isInsideLowerCaseCharacter = (text: string) => /[a-z]/.test(text);
export const isInsideNumeric = (text: string) => /\d/.test(text);
/** Whether a text contains a letter. Despite the function's name, a digit does not count. */
export const isInsideAlphanumeric = (text: string) => /[a-zA-Z]/.test(text);
export const isInsideNonAlphaNumeric = (text: string) => /\W/.test(text);
