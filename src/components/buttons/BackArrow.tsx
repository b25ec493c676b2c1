import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useGoBack } from '@/core/navigation';
import { CircleButton, type CircleButtonProps } from './CircleButton';
import { useIsSettled } from './useIsSettled';

/** An arrow that goes back from its screen, unless it is given another `onPress`. */
export function BackArrow({ onPress, containerStyle, ...props }: Partial<CircleButtonProps>) {
  const goBack = useGoBack();
  const isSettled = useIsSettled(useIsFocused());

  return (
    <CircleButton
      iconName="arrow-left"
      iconSize={28}
      {...props}
      onPress={onPress ?? goBack}
      containerStyle={[containerStyle, !isSettled && styles.untouchable]}
    />
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
