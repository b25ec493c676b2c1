import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { present } from '../PlatformHost';
import { system } from '../system';
import { WebView } from '../WebView';
import type { WebStorage } from './interface';

/**
 * How long the clearing page may take. Meanwhile everything else in `PlatformHost` has to wait, such as a text prompt.
 */
const PATIENCE_MS = 5000;

const CLEARING_PAGE = `<script>
  function done() { window.ReactNativeWebView.postMessage('done'); }
  localStorage.clear();
  indexedDB.databases()
    .then(function (all) { all.forEach(function (database) { indexedDB.deleteDatabase(database.name); }); })
    .then(done, done);
</script>`;

function ClearingPage({ address, onDone }: { address: string; onDone: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onDone, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [onDone]);

  return (
    <View aria-hidden style={styles.unseen}>
      <WebView incognito source={{ html: CLEARING_PAGE, baseUrl: address }} onMessage={() => onDone()} />
    </View>
  );
}

// On iOS, an `incognito` web view stores nothing. On Android, such a view drops only the cookies and the cache. The
// library cannot clear the rest, so an invisible page of the same origin does.
export const webStorage: WebStorage = {
  clear(address) {
    if (system.isAndroid) void present<void>((finish) => <ClearingPage address={address} onDone={finish} />);
  },
};

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
