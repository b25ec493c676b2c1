import type { UserRecord } from '@/core/records/user';
import { settings } from '@/core/settings';
import type { Colors } from '@/core/theme/palette';
import { scriptLiteral } from '@/core/webPages';
import type { LanguageFile } from '@/locales';
import { withOpacity } from '../styles/colors';

function widgetSettings(user: UserRecord | null, isoCode: string) {
  const { id, email = '', phoneNumber, profile } = user?.information ?? {};
  const name = profile?.name ? `${profile.name} ${profile.surName ?? ''}`.trim() : '';
  const feedback = { email: email ?? '', name, phone: phoneNumber ?? '' };
  return {
    id: settings.feedbackWidgetId,
    hide_launcher: true,
    feedback,
    language_override: isoCode,
    user: { ...feedback, id: id?.value ?? '' },
  };
}

const styles = (colors: Colors) => `
  html, body { height: 100%; margin: 0; overflow: hidden; }
  body { display: flex; align-items: center; justify-content: center; text-align: center; font-family: system-ui, sans-serif; background: ${colors.background}; color: ${colors.text}; }
  p { font-size: 14px; color: ${colors.textLight}; }
  #close { position: fixed; top: 6px; right: 12px; width: 44px; height: 44px; border: 0; border-radius: 50%; font-size: 24px; color: inherit; background: ${withOpacity(colors.textLight, 0.15)}; }
  #ring { width: 32px; height: 32px; margin: auto; box-sizing: border-box; border: 3px solid ${colors.borderLight}; border-top-color: ${colors.text}; border-radius: 50%; animation: turn 1s linear infinite; }
  #error { max-width: 300px; box-sizing: border-box; padding: 4px 20px; border: 1px solid ${colors.borderTab}; border-radius: 12px; background: ${colors.backgroundSecond}; }
  @keyframes turn { to { transform: rotate(1turn); } }`;

const CLOSE_BUTTONS = '[data-close], [aria-label*="close" i], [title*="close" i]';

/** Returns the page with the third-party feedback widget. Texts are inserted as literals, so no script in them runs. */
export function feedbackPage(
  user: UserRecord | null,
  isoCode: string,
  colors: Colors,
  { locale }: LanguageFile,
): string {
  const texts = {
    waiting: locale.loading_feedback_form,
    heading: locale.unable_to_load_feedback,
    advice: locale.try_again_or_contact_support,
  };

  return `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>Feedback</title>
<style>${styles(colors)}</style>
</head>
<body>
<button id="close">×</button>
<div id="loading"><div id="ring"></div><p id="waiting"></p></div>
<div id="error" hidden><h3 id="heading"></h3><p id="advice"></p></div>
<script>
(function () {
  window.feedbackWidgetSettings = ${scriptLiteral(widgetSettings(user, isoCode))};
  var texts = ${scriptLiteral(texts)};
  function part(id) { return document.getElementById(id); }
  function sender(message) { return function () { window.ReactNativeWebView.postMessage(message); }; }
  var close = sender('close');
  var sent = sender('feedback-sent');

  Object.keys(texts).forEach(function (id) { part(id).textContent = texts[id]; });
  part('close').setAttribute('aria-label', ${scriptLiteral(locale.close)});
  part('close').onclick = close;

  function showError() {
    part('loading').hidden = true;
    part('error').hidden = false;
  }

  function restyleCloseButton() {
    document.querySelectorAll('iframe').forEach(function (frame) {
      // A frame of another origin has no document to reach.
      var button = frame.contentDocument && frame.contentDocument.querySelector('${CLOSE_BUTTONS}');
      if (button) button.style.cssText = 'position:fixed;top:6px;right:12px;width:44px;height:44px;border-radius:50%;font-size:30px;color:${colors.realBlack}';
    });
  }

  function openForm() {
    var widget = window.feedbackWidget;
    if (!widget) return showError();
    widget.on('close', close);
    widget.on('feedback-sent', sent);
    widget.on('open', restyleCloseButton);
    widget.open('feedback');
    part('loading').hidden = part('close').hidden = true;
  }

  var script = document.createElement('script');
  script.src = ${scriptLiteral(`${settings.feedbackScriptUrl}?id=${encodeURIComponent(settings.feedbackWidgetId)}`)};
  script.onload = function () { setTimeout(openForm, 1500); };
  script.onerror = showError;
  document.head.appendChild(script);

  document.addEventListener('feedback-widget:sent', sent);
  document.addEventListener('feedback-widget:close', close);
  document.addEventListener('keydown', function (event) { if (event.key === 'Escape') close(); });
  document.addEventListener('click', function (event) {
    if (event.target !== part('close') && event.target.closest('${CLOSE_BUTTONS}')) setTimeout(close, 100);
  }, true);
})();
</script>
</body>
</html>`;
}
