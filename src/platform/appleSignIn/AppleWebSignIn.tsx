import { randomUUID } from 'expo-crypto';
import { Modal, StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { SafeAreaView } from 'react-native-safe-area-context';
import { present } from '../PlatformHost';
import { WebView } from '../WebView';
import { authorizeUrl, credentialFrom, formCatcher } from './appleWebFlow';
import type { AppleSignInRequest } from './interface';

export async function signInThroughWeb(request: AppleSignInRequest) {
  if (!request.serviceId) throw new Error('This build has no Apple service id');
  const state = randomUUID();
  const script = formCatcher(request.redirectUrl);
  const form = await present<string | Error | null>((finish) => (
    <Modal animationType="slide" statusBarTranslucent navigationBarTranslucent onRequestClose={() => finish(null)}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <SafeAreaView style={styles.fill}>
          <WebView
            accessibilityLabel="Apple"
            source={{ uri: authorizeUrl(request, state) }}
            // Android does not always run the script before the page loads, so it is injected again afterwards.
            injectedJavaScriptBeforeContentLoaded={script}
            injectedJavaScript={script}
            onMessage={finish}
            onError={() => finish(new Error("Apple's sign-in page did not load"))}
          />
        </SafeAreaView>
      </KeyboardAvoidingView>
    </Modal>
  ));
  if (form instanceof Error) throw form;
  return form === null ? null : credentialFrom(form, state);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
