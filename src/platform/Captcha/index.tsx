import { useEffect, useEffectEvent, useState } from 'react';
import { Modal } from 'react-native';
import { systemColors } from '../systemColors';
import { WebView } from '../WebView';
import type { CaptchaProps } from './interface';

const SCRIPT_URL = 'https://www.google.com/recaptcha/api.js';
const TOKEN = 'token:';

/**
 * How long to wait for the captcha service. Its window covers the app and iOS has no back button, so a silent service
 * would lock the user out.
 */
const PATIENCE_MS = 15_000;

// The captcha service does not report that the user has dismissed its puzzle. So the page keeps checking whether the
// puzzle is still visible.
const challengePage = (siteKey: string, language: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>.grecaptcha-badge { visibility: hidden }</style>
<div id="widget"></div>
<script>
  function post(text) { window.ReactNativeWebView.postMessage(text); }
  function expire() { post('expire'); }
  function start() {
    grecaptcha.execute(grecaptcha.render('widget', {
      sitekey: decodeURIComponent("${encodeURIComponent(siteKey)}"),
      size: 'invisible',
      callback: function (token) { post('${TOKEN}' + token); },
      'expired-callback': expire,
      'error-callback': expire,
    }));
    var wasShown = false;
    setInterval(function () {
      var puzzle = document.querySelector('iframe[src*="bframe"]');
      var isShown = !!puzzle && getComputedStyle(puzzle).visibility === 'visible';
      if (isShown && !wasShown) post('puzzle');
      if (wasShown && !isShown) setTimeout(function () { if (!grecaptcha.getResponse()) post('close'); }, 500);
      wasShown = isShown;
    }, 250);
  }
</script>
<script src="${SCRIPT_URL}?onload=start&render=explicit&hl=${encodeURIComponent(language)}" onerror="expire()"></script>`;

export function Captcha({ siteKey, baseUrl, language, onVerify, onExpire, onClose }: CaptchaProps) {
  const [isPuzzleShown, setIsPuzzleShown] = useState(false);
  const giveUp = useEffectEvent(onExpire);
  useEffect(() => {
    if (isPuzzleShown) return;
    const timer = setTimeout(() => giveUp(), siteKey ? PATIENCE_MS : 0);
    return () => clearTimeout(timer);
  }, [siteKey, isPuzzleShown]);

  function receive(message: string) {
    if (message.startsWith(TOKEN)) onVerify(message.slice(TOKEN.length));
    else if (message === 'puzzle') setIsPuzzleShown(true);
    else if (message === 'close') onClose();
    else onExpire();
  }

  return siteKey ? (
    <Modal transparent animationType="fade" supportedOrientations={['portrait', 'landscape']} onRequestClose={onClose}>
      <WebView
        source={{ html: challengePage(siteKey, language), baseUrl }}
        style={{ backgroundColor: systemColors.scrim }}
        onMessage={receive}
        onError={onExpire}
      />
    </Modal>
  ) : null;
}
