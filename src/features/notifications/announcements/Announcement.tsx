import { Layout, WebPage } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import { showMessage } from '@/core/messages';
import { useCloseScreen } from '@/core/navigation';
import { settings } from '@/core/settings';
import { parseWebViewMessage } from '@/core/webPages';
import { pageScript } from './pageScript';

function isOnUpdatesPage(address: string): boolean {
  try {
    return new URL(address).origin === new URL(settings.updatesPageUrl).origin;
  } catch {
    return false;
  }
}

export function Announcement() {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const closeScreen = useCloseScreen();

  function openLink(data: string) {
    const message = parseWebViewMessage(data);
    if (message?.type !== 'link' || isOnUpdatesPage(message.result)) return;
    setTimeout(() => safeOpenURL(t, message.result, colors), 100);
  }

  function giveUp() {
    showMessage({ message: t.locale.error, type: 'default' });
    closeScreen();
  }

  return (
    <Layout header={{ title: t.locale.announcements, left: 'back' }}>
      <WebPage
        source={{ uri: `${settings.updatesPageUrl}/${language.code}` }}
        accessibilityLabel={t.locale.announcements}
        injectedJavaScriptBeforeContentLoaded={pageScript(colors)}
        onShouldStartLoad={isOnUpdatesPage}
        onMessage={openLink}
        onError={giveUp}
        onHttpError={giveUp}
      />
    </Layout>
  );
}
