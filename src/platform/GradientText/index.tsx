import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { Text } from 'react-native';
import type { GradientTextProps } from './interface';

export function GradientText({ children, fontFamily, size, colors }: GradientTextProps) {
  const text = (opacity: number) => (
    <Text allowFontScaling={false} style={{ fontFamily, fontSize: size, opacity }}>
      {children}
    </Text>
  );

  // The gradient gets its size from an invisible copy of the text.
  return (
    <MaskedView maskElement={text(1)}>
      <LinearGradient colors={colors} start={[0, 0]} end={[1, 0]}>
        {text(0)}
      </LinearGradient>
    </MaskedView>
  );
}
