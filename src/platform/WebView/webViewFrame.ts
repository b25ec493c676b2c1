import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** A web view fills its parent, unless it is given a height. */
export function frameStyle(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const hasHeight = StyleSheet.flatten(style)?.height !== undefined;
  return [{ overflow: 'hidden', flex: hasHeight ? undefined : 1 }, style];
}
