import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { assistantTitleStyle, HideKeyboardTab, sharedStyles } from '@/components';
import { useSplitScreenLayout, useStore } from '@/contexts';
import { MainHeader } from '@/features/search';
import { system } from '@/platform/system';
import { ChatProvider, useChat } from './ChatContext';
import { MessageList } from './messages/MessageList';
import { FeedbackTab } from './screen/FeedbackTab';
import { InputBar } from './screen/InputBar';
import { useChatRoute } from './screen/useChatRoute';
import { useKeyboardShown } from './screen/useKeyboardShown';
import { Welcome } from './screen/Welcome';

export function AI() {
  return (
    <ChatProvider>
      <ChatScreen />
    </ChatProvider>
  );
}

function ChatScreen() {
  const { messages, loadedThreadId, subTitle } = useStore(useChat().conversation.store);
  const { isInSplitScreen } = useSplitScreenLayout();
  const { isKeyboardShown, hideKeyboard } = useKeyboardShown();
  const tabBarHeight = use(BottomTabBarHeightContext);
  useChatRoute();

  return (
    <KeyboardAvoidingView behavior="padding" style={sharedStyles.flex1}>
      <MainHeader title="Ilvar" subTitle={subTitle} style={assistantTitleStyle} isSplitScreen={isInSplitScreen} />
      <View style={sharedStyles.flex1}>
        {messages.length > 0 ? <MessageList key={loadedThreadId} /> : <Welcome isKeyboardShown={isKeyboardShown} />}
        {system.isIOS && isKeyboardShown && <HideKeyboardTab onPress={hideKeyboard} style={styles.hideKeyboard} />}
      </View>
      <View style={{ marginBottom: isKeyboardShown ? 0 : tabBarHeight }}>
        <InputBar />
      </View>
      <FeedbackTab isKeyboardShown={isKeyboardShown} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ hideKeyboard: { position: 'absolute', right: 16, bottom: 0 } });
