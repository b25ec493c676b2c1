import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../../primitives/Text';

const LARGEST_SIZE = 16;
const SMALLEST_SIZE = 12;
/** The width of an average character, as a share of the font size. */
const CHARACTER_WIDTH = 0.55;

/** The text of a field that can't be scrolled. A text too long for the box gets a smaller font, and then two lines. */
export function FittedText({ children = '', style }: { children?: string; style: StyleProp<TextStyle> }) {
  const [width, setWidth] = useState(0);
  const fitting = width > 0 ? Math.floor(width / (children.length * CHARACTER_WIDTH)) : LARGEST_SIZE;

  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Text size={Math.max(SMALLEST_SIZE, Math.min(fitting, LARGEST_SIZE))} numberOfLines={2} style={style}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1, justifyContent: 'center' } });
