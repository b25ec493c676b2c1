import { Alert } from 'react-native';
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

export const dialogs: Dialogs = {
  alert: (title, message, buttons, options) => Alert.alert(title, message, buttons, options),
  prompt: (request) => (system.isIOS ? promptWithSystem(request) : presentTextPrompt(request)),
};
