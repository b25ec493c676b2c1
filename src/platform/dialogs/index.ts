import { Alert, AppState } from 'react-native';
import { system } from '../system';
import type { Dialogs, PromptRequest } from './interface';
import { presentTextPrompt } from './TextPrompt';

function promptWithSystem({ title, message, confirmText, cancelText, ...request }: PromptRequest) {
  return new Promise<string | null>((resolve) => {
    Alert.prompt(
      title,
      message,
      [
        {
          text: confirmText,
          style: request.isDestructive ? 'destructive' : 'default',
          onPress: (text?: string) => resolve(text ?? ''),
        },
        { text: cancelText, style: 'cancel', onPress: () => resolve(null) },
      ],
      'plain-text',
      '',
      'default',
      { userInterfaceStyle: request.userInterfaceStyle },
    );
  });
}

/** On Android, an alert that opens while the app is in the background is lost, and its `onDismiss` is never called. */
function whenInFront(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    show();
  });
}

export const dialogs: Dialogs = {
  alert: (title, message, buttons, options) => whenInFront(() => Alert.alert(title, message, buttons, options)),
  prompt: (request) => (system.isIOS ? promptWithSystem(request) : presentTextPrompt(request)),
};
