import { useLanguageContext, useModalManagerContext, useThemeContext, useUserContext } from '@/contexts';
import { deleteHistory, getHistory } from '@/core/domain/account';
import { getLanguageCodeForShare } from '@/core/links';
import { navigate } from '@/core/navigation';
import { useRetryOnReconnect, useWrite } from '@/core/requests';
import { settings } from '@/core/settings';
import { threadTitle } from '@/features/assistant/history/sortThreads';
import { AIItem } from './AIItem';
import { DrawerItem } from './DrawerItem';
import { latestThreads } from './latestThreads';

/**
 * Shows the latest chats of a signed-in user. Until they have loaded, and for a visitor, shows links to two web pages
 * that explain the valuations and the assistant.
 */
export function AssistantEntries() {
  const { t, language } = useLanguageContext();
  const { windowHeight } = useThemeContext();
  const { user, history, setHistory } = useUserContext();
  const { setIsIlvarHistoryModalVisible, showWebView } = useModalManagerContext();
  const deletion = useWrite<string>('runsAlongside');
  useRetryOnReconnect(user !== null && !history, () => getHistory(user, setHistory));

  if (!user || !history) {
    const site = `${settings.productionWebsiteUrl}/${getLanguageCodeForShare(language.value)}`;
    return (
      <>
        <DrawerItem
          iconName="calculator"
          label={t.locale.valuation_point_p}
          onPress={() => showWebView(`${site}/nasil`)}
        />
        <DrawerItem iconName="spark" label={t.locale.what_is_ilvar} onPress={() => showWebView(`${site}/ilvar`)} />
      </>
    );
  }

  const remove = (id: string) =>
    deletion.run(() => deleteHistory(id, user, setHistory, history), { name: id, onError: console.error });

  return (
    <>
      <DrawerItem iconName="spark" label={t.locale.chat_history} onPress={() => setIsIlvarHistoryModalVisible(true)} />
      {latestThreads(history.threads ?? [], windowHeight).map((thread) => (
        <AIItem
          key={thread.thread_id}
          title={threadTitle(thread, t)}
          onPress={() => navigate('AI', { item: thread, status: 'history' })}
          onDelete={() => remove(thread.thread_id)}
        />
      ))}
    </>
  );
}
