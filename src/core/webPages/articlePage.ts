/*
 * Builds a self-contained page for article HTML and holds the script that brings it to life.
 * `renderHTML` puts the content into the page as a script literal, so nothing is drawn until the
 * app posts a message. Then the script sanitises and shows the content, waits a second, reports
 * the height and wires up images and links. Heights, taps and scroll locks go back through `send`,
 * which `buildPage` defines around the script.
 */
import { system } from '@/platform/system';
import { settings } from '../settings';
import { strip_tags } from '../text/stripTags';
import type { Colors } from '../theme/palette';
import { imageGesturesScript } from './imageGestures';
import { assetTag, buildPage, forcedStyles, scriptLiteral } from './page';

/**
 * Used for images and, on Android, for `.main`. Holding a finger there then selects no text and
 * opens no callout, either of which would get in the way of a gesture.
 */
const unselectable = { '-webkit-user-select': 'none', 'user-select': 'none', '-webkit-touch-callout': 'none' };

/** On Android the scroll view around the web view does the scrolling, and each image handles its own touches. */
const androidRules = {
  'html, body': { overflow: 'hidden', 'overscroll-behavior': 'none', 'touch-action': 'auto' },
  '.main': { ...unselectable, overflow: 'visible', 'overscroll-behavior': 'none', 'touch-action': 'manipulation' },
};

/**
 * The h2 size follows the body size: 16 gives 18px. Every declaration here becomes `!important`,
 * so never add `transform` to the `img` rule: it would beat the inline transform by which
 * `makeZoomable` moves and scales the image. Off Android the last spread is `false` and adds
 * nothing.
 */
function styles(colors: Colors, fontSize: number): string {
  const themed = { 'font-family': '"Inter", sans-serif', 'background-color': colors.background, color: colors.text };
  return forcedStyles({
    '*:not(h2)': {
      ...themed,
      'font-size': `${fontSize}px`,
      'text-decoration-color': colors.tavorinBlue,
      'text-underline-offset': '5px',
    },
    h2: { ...themed, 'font-size': `${fontSize + 2}px`, 'font-weight': 600 },
    img: {
      ...unselectable,
      '-webkit-user-drag': 'none',
      '-webkit-tap-highlight-color': 'transparent',
      transition: 'transform 0.1s ease-out',
      'transform-origin': 'center',
      'touch-action': system.isAndroid ? 'none' : 'auto',
      'pointer-events': 'auto',
    },
    ...(system.isAndroid && androidRules),
  });
}

/** How a link to the public site begins, without and with "www". */
function sitePrefixes(): string[] {
  const bare = `${settings.productionWebsiteUrl.replace('://www.', '://')}/`;
  return [bare, bare.replace('://', '://www.')];
}

/** The sanitiser would keep these tags. With a form, the content's author could ask the reader for a password. */
const FORM_TAGS = ['form', 'input', 'textarea', 'select', 'button'];

/**
 * Each message shows the content again and restarts the timer, so a burst of messages leads to one
 * `finishRendering`, a second after the last. Backslashes are doubled because this is a template:
 * `\\b` reaches the page as `\b`. If Hammer is absent, `makeZoomable` throws, and the catch lets
 * the links still be set up.
 */
const script = (content: string) => `
  ${imageGesturesScript}

  // The sanitiser is loaded over the network. If it is missing, show only the text of the content. A document from
  // DOMParser never runs scripts.
  function show(content) {
    if (window.DOMPurify) {
      document.body.innerHTML = DOMPurify.sanitize(content, { FORBID_TAGS: ${scriptLiteral(FORM_TAGS)} });
      return;
    }
    var withBreaks = content.replace(/<(br|[/](p|div|li|h[1-6]))\\b[^>]*>/gi, '$&\\n');
    var parsed = new DOMParser().parseFromString(withBreaks, 'text/html').body;
    parsed.querySelectorAll('script, style').forEach(function (code) { code.remove(); });
    document.body.style.whiteSpace = 'pre-line';
    document.body.textContent = parsed.textContent.trim();
  }

  function reportTaps(link) {
    var site = ${scriptLiteral(sitePrefixes())}.find(function (prefix) { return link.href.startsWith(prefix); });
    if (site) link.href = 'tavorin://' + link.href.slice(site.length);
    link.addEventListener('click', function () {
      send(link.href.includes('blog') ? 'link' : 'linkForBack', link.href);
    });
  }

  function reportHeight() {
    send('success', document.body.getBoundingClientRect().height);
  }

  function finishRendering() {
    reportHeight();
    // A font or a picture that arrives later would push the end of the text out of the view.
    document.fonts.ready.then(reportHeight);
    document.body.addEventListener('load', reportHeight, true);
    try {
      document.querySelectorAll('img').forEach(makeZoomable);
    } catch (error) {
      console.log('Failed to set up the image gestures:', error);
    }
    document.querySelectorAll('a[href]').forEach(function (link) {
      if (link instanceof HTMLAnchorElement) reportTaps(link);
    });
  }

  var timer;
  // On Android, the messages go to the document. A capturing listener on the window receives those too.
  window.addEventListener('message', function () {
    show(${scriptLiteral(content)});
    clearTimeout(timer);
    timer = setTimeout(finishRendering, 1000);
  }, true);`;

/**
 * The read-only page for HTML from the service; `undefined` for empty content. The page renders when it gets any
 * message. With `strip`, it shows the content's plain text.
 */
export function renderHTML(
  content: string | null | undefined,
  colors: Colors,
  strip = true,
  fontSize = 16,
): string | undefined {
  const shown = strip ? strip_tags(content) : content;
  // Tested after the stripping, so content that consists of nothing but markup gives no page
  // either, instead of a blank one.
  if (!shown) return undefined;
  return buildPage({
    head: [
      assetTag('sanitiser'),
      assetTag('gestures'),
      assetTag('regularFont'),
      assetTag('boldFont'),
      styles(colors, fontSize),
    ],
    script: script(shown),
  });
}
