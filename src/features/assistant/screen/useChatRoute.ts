import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { showInAppMessage } from '@/core/push';
import { system } from '@/platform/system';
import { useChat } from '../ChatContext';
import { FIRST_PROMPT_TAB, promptTabOf } from '../promptTabs';

/** What arriving at the chat sets going. */
export function useChatRoute(): void {
  const chat = useChat();
  const { status, type, conversation, item } = useScreenParams('AI');
  const setParams = useSetScreenParams('AI');
  const { language } = useLanguageContext();
  const { setIsThematicLoading } = useMapContext();

  useEffect(() => chat.prompts.set({ tab: FIRST_PROMPT_TAB }), [chat, language.value]);

  useEffect(() => {
    if (conversation) chat.startChat();
    chat.prompts.set({ tab: promptTabOf(type) });
    if (status === 'new') chat.conversation.resetConversation();
  }, [chat, status, type, conversation]);

  useEffect(() => {
    if (!item) return;
    chat.conversation.openThread(item.thread_id);
    setParams({ item: undefined });
  }, [chat, item, setParams]);

  useFocusEffect(
    useCallback(() => {
      void chat.conversation.getLastVersion();
      showInAppMessage('Ilvar');
      if (system.isAndroid) setIsThematicLoading(false);
    }, [chat, setIsThematicLoading]),
  );
}
