import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTabFocus } from '@/components';
import { useLanguageContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useChat } from '../ChatContext';
import { FIRST_PROMPT_TAB, promptTabOf } from '../promptTabs';

/** Does what the route's parameters ask for when the user arrives at the chat. */
export function useChatRoute(): void {
  const chat = useChat();
  const { status, type, item } = useScreenParams('AI');
  const setParams = useSetScreenParams('AI');
  const { language } = useLanguageContext();

  useEffect(() => chat.prompts.set({ tab: FIRST_PROMPT_TAB }), [chat, language.value]);

  useEffect(() => {
    chat.prompts.set({ tab: promptTabOf(type) });
    if (status === 'new') chat.conversation.resetConversation();
  }, [chat, status, type]);

  useEffect(() => {
    if (!item) return;
    chat.conversation.openThread(item.thread_id);
    setParams({ item: undefined });
  }, [chat, item, setParams]);

  useTabFocus('Ilvar');
  useFocusEffect(useCallback(() => void chat.conversation.getLastVersion(), [chat]));
}
