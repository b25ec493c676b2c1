import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { logo } from '@/assets/logo';

interface LogoProps {
  height: number;
  /** One colour, or the two ends of a gradient from left to right. */
  color: string | readonly [string, string];
  withName?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Logo({ height, color, withName = false, style }: LogoProps) {
  const gradientId = useId();
  const width = withName ? logo.fullWidth : logo.markWidth;
  const paint = typeof color === 'string' ? color : `url(#${gradientId})`;

  return (
    <View role="img" aria-label="Tavorin" style={style}>
      <Svg width={(width * height) / logo.height} height={height} viewBox={`0 0 ${width} ${logo.height}`}>
        {typeof color !== 'string' && (
          <Defs>
            <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
              <Stop offset={0} stopColor={color[0]} />
              <Stop offset={1} stopColor={color[1]} />
            </LinearGradient>
          </Defs>
        )}
        <Path d={logo.mark} fill={paint} fillRule="evenodd" />
        {withName && (
          <Path
            d={logo.name}
            fill="none"
            stroke={paint}
            strokeWidth={logo.nameStrokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </Svg>
    </View>
  );
}
