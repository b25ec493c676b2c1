import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardShown() {
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setIsKeyboardShown(true)),
      // Android does not send `keyboardWillShow`.
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  function hideKeyboard() {
    Keyboard.dismiss();
    setIsKeyboardShown(false);
  }

  return { isKeyboardShown, hideKeyboard };
}
