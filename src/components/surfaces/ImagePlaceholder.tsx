import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { logo } from '@/assets/logo';
import { type Theme, themeColors } from '@/core/theme/palette';

/** A drawing of the logo's house between hills, under a sun. It fills its parent. */
export function ImagePlaceholder({ theme }: { theme: Theme }) {
  const { header, textDark } = themeColors[theme];

  return (
    <View testID="image-placeholder" style={[StyleSheet.absoluteFill, { backgroundColor: header }]}>
      <Svg width="100%" height="100%" viewBox="0 0 240 160" preserveAspectRatio="xMidYMid slice">
        <Circle cx={170} cy={46} r={11} fill={textDark} opacity={0.12} />
        <Path d="M0 112c34-26 66-24 104-2s84 10 136-20v70H0z" fill={textDark} opacity={0.08} />
        <Path d="M0 138c48-22 92-24 136-14s70 8 104-2v38H0z" fill={textDark} opacity={0.1} />
        <Path
          d={logo.mark}
          transform="translate(90 46) scale(1.25)"
          fillRule="evenodd"
          fill={textDark}
          opacity={0.34}
        />
      </Svg>
    </View>
  );
}
