import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { TextProps } from 'react-native';
import { useThemeContext } from '@/contexts';
import { glyphs, type IconName, isBrandIcon, type PropertyIconName, propertyGlyphs } from '@/core/icons';
import { Logo } from './Logo';

type Pictogram = { type?: 'icons'; name: IconName } | { type: 'property'; name: PropertyIconName };

export type IconProps = Pictogram &
  Pick<TextProps, 'style' | 'onLayout' | 'testID'> & { size?: number; color?: string };

/** Returns the font size for an icon of this size. It is larger, because the font leaves a margin around its icons. */
export const fontSizeFor = (size: number): number => Math.round(size * 1.15);

/** An icon, hidden from screen readers: the control around it has the label. Only the logo has a label of its own. */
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
