import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { glyphs, type IconName, isBrandIcon } from '@/core/icons';
import { GradientText } from '@/platform/GradientText';
import { fontSizeFor } from './Icon';
import { Logo } from './Logo';

interface GradientIconProps {
  name: IconName;
  size?: number;
  /** The gradient's colours from left to right. By default, the brand's red and blue. */
  colors?: readonly [string, string];
}

export function GradientIcon({ name, size = 20, colors: ownColors }: GradientIconProps) {
  const { colors } = useThemeContext();
  const gradient = ownColors ?? [colors.tavorinRed, colors.tavorinBlue];

  if (isBrandIcon(name)) return <Logo height={size} color={gradient} withName={name === 'tavorin-full'} />;
  return (
    <View aria-hidden>
      <GradientText fontFamily={MaterialCommunityIcons.getFontFamily()} size={fontSizeFor(size)} colors={gradient}>
        {String.fromCodePoint(Number(MaterialCommunityIcons.glyphMap[glyphs[name]]))}
      </GradientText>
    </View>
  );
}
