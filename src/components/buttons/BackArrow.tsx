import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useGoBack } from '@/core/navigation';
import { CircleButton, type CircleButtonProps } from './CircleButton';

/** The arrow ignores taps for this long after its screen has opened: they may be the second half of a double tap. */
const DOUBLE_TAP_MS = 300;

/** An arrow that goes back from its screen, unless it is given another `onPress`. */
export function BackArrow({ onPress, containerStyle, ...props }: Partial<CircleButtonProps>) {
  const goBack = useGoBack();
  const [isSettled, setIsSettled] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP_MS);
      return () => {
        clearTimeout(timer);
        setIsSettled(false);
      };
    }, []),
  );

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
