import { useNavigation } from '@react-navigation/native';

/** Goes back from the caller's screen after something awaited, unless the user has left it meanwhile. */
export function useLeave(): () => void {
  const navigation = useNavigation();

  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
