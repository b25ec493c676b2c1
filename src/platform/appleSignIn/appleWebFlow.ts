import type { AppleCredential, AppleSignInRequest } from './interface';

const AUTHORIZE_URL = 'https://appleid.apple.com/auth/authorize';

export function authorizeUrl({ serviceId, redirectUrl }: AppleSignInRequest, state: string) {
  const query = Object.entries({
    client_id: serviceId,
    redirect_uri: redirectUrl,
    response_type: 'code id_token',
    response_mode: 'form_post',
    scope: 'name email',
    state,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${AUTHORIZE_URL}?${query.join('&')}`;
}

/**
 * Apple answers by posting a form to the redirect address. The app cannot see what a web view posts, so this script in
 * the page catches the form and sends it to the app.
 */
export const formCatcher = (redirectUrl: string) => `(function () {
  function handOver(form) {
    if (form.action.indexOf(${JSON.stringify(redirectUrl)}) !== 0) return false;
    window.ReactNativeWebView.postMessage(new URLSearchParams(new FormData(form)).toString());
    return true;
  }
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () { if (!handOver(this)) submit.call(this); };
  document.addEventListener('submit', function (event) { if (handOver(event.target)) event.preventDefault(); }, true);
})(); true;`;

/** Null when the user cancelled. Throws if Apple refuses, or if the form answers another request. */
export function credentialFrom(form: string, state: string): AppleCredential | null {
  const fields = new URLSearchParams(form);
  if (fields.get('state') !== state) throw new Error('The answer does not belong to this sign-in');
  if (fields.get('error') === 'user_cancelled_authorize') return null;
  const identityToken = fields.get('id_token');
  if (!identityToken) throw new Error(`Apple refused the sign-in: ${fields.get('error')}`);
  const { email, name }: { email?: string; name?: { firstName?: string; lastName?: string } } = JSON.parse(
    fields.get('user') ?? '{}',
  );
  return {
    identityToken,
    user: null,
    email: email ?? null,
    givenName: name?.firstName ?? null,
    familyName: name?.lastName ?? null,
  };
}
