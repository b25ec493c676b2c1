import { simulator } from '../simulator';
import { openDialog } from '../simulator/dialogs';
import type { Dialogs } from './interface';

export const dialogs: Dialogs = {
  alert(title, message, buttons, { userInterfaceStyle, cancelable, onDismiss } = {}) {
    simulator.record('dialogs.alert', title, message);
    openDialog({
      title,
      message,
      buttons: buttons?.length ? buttons : [{ text: 'OK' }],
      userInterfaceStyle,
      onDismiss: cancelable ? () => onDismiss?.() : undefined,
    });
  },
  prompt: ({ title, message, placeholder, confirmText, cancelText, isDestructive, userInterfaceStyle }) =>
    new Promise((resolve) => {
      simulator.record('dialogs.prompt', title, message);
      openDialog({
        title,
        message,
        input: { type: 'text', placeholder },
        buttons: [
          { text: confirmText, style: isDestructive ? 'destructive' : 'default', onPress: resolve },
          { text: cancelText, style: 'cancel', onPress: () => resolve(null) },
        ],
        userInterfaceStyle,
      });
    }),
};
