/*
 * Offers one button per platform service and a WebView, all inside a modal, and writes what they
 * return to a single log. Most actions pass their result straight to `note`; the date picker
 * reports through finishPicking, and the page in the WebView through onMessage. The log is printed
 * joined by " | ", so the order of results is visible.
 */
import { useRef, useState } from 'react';
import { Button, Modal, Text, View } from 'react-native';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { dialogs } from '@/platform/dialogs';
import { files } from '@/platform/files';
import { imagePicker } from '@/platform/imagePicker';
import { location } from '@/platform/location';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView/interface';

/**
 * Listens on both window and document, because WebView platforms differ in where they deliver a
 * message, and the reply names the one that got it. Reading parent.localStorage throws when the
 * page's origin differs from the parent's, which leaves the first wording. A reply can read "hello
 * on window injected, the app is out of reach"; the comma belongs to the injected value.
 */
const PAGE = `<!doctype html><a href="https://example.com/next">Next</a><script>
  [['window', window], ['document', document]].forEach(function (target) {
    target[1].addEventListener('message', function (event) {
      var reach = 'the app is out of reach';
      try { parent.localStorage; reach = 'the app is within reach'; } catch (error) {}
      ReactNativeWebView.postMessage([event.data, 'on', target[0], window.injected, reach].join(' '));
    });
  });
</script>`;

export default function PlatformSection() {
  const [log, setLog] = useState<string[]>([]);
  const [isPicking, setIsPicking] = useState(false);
  // Used by onLoad to send "hello" only after the page has loaded, when its listeners exist.
  const webView = useRef<WebViewHandle>(null);
  // Takes any value, since results and errors both end up here. Results arrive long after the
  // render that started them, so the line is added to the current array, not to a captured one.
  const note = (line: unknown) => setLog((lines) => [...lines, String(line)]);
  // Confirming and cancelling both pass through here, so the picker closes either way. A confirmed
  // date arrives as a UTC string, whose hour depends on the device's time zone.
  const finishPicking = (line: unknown) => {
    setIsPicking(false);
    note(line);
  };

  // The keys double as button titles, and their order is the order of the buttons.
  const actions = {
    Prompt: () =>
      dialogs.prompt({ title: 'Close', placeholder: 'Reason', confirmText: 'Send', cancelText: 'Cancel' }).then(note),
    // Only opens the picker; its outcome is logged later by finishPicking.
    Date: () => setIsPicking(true),
    // The second `note` receives a rejection, so a timeout or refusal appears in the log as text.
    Locate: () =>
      location
        .getCurrentPosition({ timeoutMs: 1000, mayOfferToSwitchOn: true })
        .then(({ latitude }) => note(latitude), note),
    Save: () => files.write(`${files.documentDirectory}/note.txt`, 'text').then(() => note('saved'), note),
    // Without an image the optional chaining yields undefined, which is logged as the word
    // "undefined".
    Photo: () =>
      imagePicker.pick({ source: 'library', maxSize: 50, cropping: true }).then((image) => note(image?.path)),
  };

  // In a modal, whose hold on the focus and on Escape a dialog has to overcome.
  return (
    <Modal onRequestClose={() => note('modal closed')}>
      <View style={{ gap: 8, padding: 16 }}>
        {Object.entries(actions).map(([title, action]) => (
          <Button key={title} title={title} onPress={action} />
        ))}
        <WebView
          ref={webView}
          source={{ html: PAGE }}
          style={{ height: 60 }}
          injectedJavaScriptBeforeContentLoaded="window.injected = 'injected,'"
          onLoad={() => webView.current?.postMessage('hello')}
          onMessage={note}
        />
        <Text testID="log">{log.join(' | ')}</Text>
      </View>
      {isPicking && (
        <DateTimePicker
          title="Sold on"
          mode="date"
          value={new Date(2025, 2, 4, 9, 30)}
          locale="en-US"
          theme="light"
          confirmText="Ok"
          cancelText="Cancel"
          onConfirm={(date) => finishPicking(date.toISOString())}
          onCancel={() => finishPicking('no date')}
        />
      )}
    </Modal>
  );
}
