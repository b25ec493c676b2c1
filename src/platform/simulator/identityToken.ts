import { base64 } from '../base64';

const segment = (value: object) =>
  base64
    .encode(new TextEncoder().encode(JSON.stringify(value)))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

/** An unsigned JSON Web Token, which only the sandbox accepts. */
export const identityToken = (claims: object) => `${segment({ alg: 'none' })}.${segment(claims)}.`;
