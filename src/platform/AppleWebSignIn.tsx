import { randomUUID } from 'expo-crypto';
import { Modal } from 'react-native';
import { authorizeUrl, credentialFrom, formCatcher } from './appleWebFlow';
import type { AppleSignInRequest } from './interfaces/appleSignIn';
import { present } from './PlatformHost';
import { WebView } from './WebView';

export async function signInThroughWeb(request: AppleSignInRequest) {
  if (!request.serviceId) throw new Error('This build has no Apple service id');
  const state = randomUUID();
  const script = formCatcher(request.redirectUrl);
  const form = await present<string | Error | null>((finish) => (
    <Modal animationType="slide" onRequestClose={() => finish(null)}>
      <WebView
        accessibilityLabel="Apple"
        source={{ uri: authorizeUrl(request, state) }}
        // Android does not always run the early script, so it is given twice.
        injectedJavaScriptBeforeContentLoaded={script}
        injectedJavaScript={script}
        onMessage={finish}
        onError={() => finish(new Error("Apple's sign-in page did not load"))}
      />
    </Modal>
  ));
  if (form instanceof Error) throw form;
  return form === null ? null : credentialFrom(form, state);
}
