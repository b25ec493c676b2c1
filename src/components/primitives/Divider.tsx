import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';

export interface DividerProps {
  isVertical?: boolean;
  /** Thickness of a horizontal line. */
  height?: number;
  /** Thickness of a vertical line. */
  width?: number;
  color?: string | null;
  style?: StyleProp<ViewStyle>;
}

export function Divider({ isVertical = false, height = 1, width = 1, color, style }: DividerProps) {
  const { colors } = useThemeContext();
  const size: ViewStyle = isVertical ? { height: '100%', width } : { height, width: '100%' };

  return <View style={[size, { backgroundColor: color ?? colors.borderLight }, style]} />;
}
