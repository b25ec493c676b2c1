import type { ViewStyle } from 'react-native';
import type { Colors } from '@/core/theme/palette';
import type { SurfaceColors } from '../primitives/surfaceColors';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'danger';

const accents = { primary: 'tavorinRed', secondary: 'tavorinBlue', danger: 'red' } as const;

function schemeOf(colors: Colors, variant: ButtonVariant, isOutlined: boolean): SurfaceColors & { content: string } {
  if (variant === 'tertiary') {
    const backgroundColor = isOutlined ? undefined : colors.inputBackground;
    return { backgroundColor, borderColor: colors.borderSecond, content: colors.text };
  }
  const accent = colors[accents[variant]];
  return isOutlined ? { borderColor: accent, content: accent } : { backgroundColor: accent, content: colors.white };
}

/**
 * The variant's background and border colours apply only if the caller sets neither. If the caller sets only a
 * background colour, for example, the button has no border. The content always has the variant's colour.
 */
export function buttonColors(colors: Colors, variant: ButtonVariant, isOutlined: boolean, own: SurfaceColors) {
  const scheme = schemeOf(colors, variant, isOutlined);
  const { backgroundColor, borderColor } = own.backgroundColor || own.borderColor ? own : scheme;
  const container: ViewStyle = {
    backgroundColor: backgroundColor ?? 'transparent',
    borderColor: borderColor ?? 'transparent',
    borderWidth: borderColor ? 1 : 0,
  };
  return { container, content: scheme.content };
}
