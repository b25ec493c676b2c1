import { settings } from '@/core/settings';
import type { Colors } from '@/core/theme/palette';
import { assetTag, forcedStyles, scriptLiteral } from '@/core/webPages';

function themeStyles(colors: Colors): string {
  return forcedStyles({
    '*': { 'font-family': '"Inter", sans-serif' },
    '.header, .cover, .social, .streamNavigation': { display: 'none' },
    '.postTitle, img': { 'pointer-events': 'none' },
    'html, body, .streamContent, .post': { 'background-color': colors.background, color: colors.text },
    '.post, .category': { 'border-color': colors.border },
    '.postDate, .category': { color: colors.textLight },
    '.postAction, .postAction *': { color: colors.tavorinRed },
  });
}

/** The address of the public site, and the same address without the first part of its host name, such as "www". */
function sitePrefixes(): string[] {
  const site = `${settings.websiteUrl}/`;
  return [site, site.replace(/:\/\/[^./]+\.(?=[^./]+\.)/, '://')];
}

/** Runs in the announcements' web page. Gives the page the app's theme, and passes every tapped link to the app. */
export const pageScript = (colors: Colors) => `(function () {
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a[href]');
    if (!link && event.target.tagName !== 'IMG') return;
    event.preventDefault();
    event.stopPropagation();
    if (link) window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'link', result: link.href }));
  }, true);

  function changeATags() {
    document.querySelectorAll('a[href]').forEach(function (link) {
      var site = ${scriptLiteral(sitePrefixes())}.find(function (prefix) { return link.href.startsWith(prefix); });
      if (site) link.href = 'tavorin://' + link.href.slice(site.length);
    });
  }

  function watchFeed() {
    var feed = document.querySelector('.streamContent');
    var pending;
    changeATags();
    if (!feed) return;
    new MutationObserver(function () {
      pending = pending || setTimeout(function () { pending = undefined; changeATags(); }, 100);
    }).observe(feed, { childList: true, subtree: true });
  }

  function dress() {
    document.head.insertAdjacentHTML('beforeend', ${scriptLiteral(assetTag('regularFont') + assetTag('boldFont') + themeStyles(colors))});
    document.querySelectorAll('.header').forEach(function (header) { header.remove(); });
    changeATags();
    setTimeout(watchFeed, 1000);
  }

  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', dress);
  else dress();
})();
true;`;
