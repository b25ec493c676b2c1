import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { TextProps } from 'react-native';
import { useThemeContext } from '@/contexts';
import { glyphs, type IconName, isBrandIcon, type PropertyIconName, propertyGlyphs } from '@/core/icons';
import { Logo } from './Logo';

type Pictogram = { type?: 'icons'; name: IconName } | { type: 'property'; name: PropertyIconName };

export type IconProps = Pictogram &
  Pick<TextProps, 'style' | 'onLayout' | 'testID'> & { size?: number; color?: string };

/** The font leaves a margin around its pictures, so it is set a little larger than the size they should have. */
export const fontSizeFor = (size: number): number => Math.round(size * 1.15);

/** Decoration: the control around an icon carries the accessibility label. */
export function Icon({ size = 20, color, style, onLayout, testID, ...icon }: IconProps) {
  const { colors } = useThemeContext();
  const look = { size: fontSizeFor(size), color: color ?? colors.text, style, onLayout, testID };

  if (icon.type === 'property')
    return <MaterialCommunityIcons aria-hidden name={propertyGlyphs[icon.name]} {...look} />;
  if (isBrandIcon(icon.name)) {
    return <Logo height={size} color={look.color} withName={icon.name === 'tavorin-full'} style={style} />;
  }
  return <MaterialCommunityIcons aria-hidden name={glyphs[icon.name]} {...look} />;
}
