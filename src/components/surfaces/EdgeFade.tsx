import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { withOpacity } from '../styles/colors';

/** A point of the fade: its distance from the edge (0 to 1), and the colour's opacity there. */
type Stop = readonly [location: number, opacity: number];
export type FadeStops = readonly [Stop, Stop, ...Stop[]];

const STRONG_FADE: FadeStops = [
  [0, 1],
  [0.7, 0.2],
  [1, 0],
];

interface EdgeFadeProps {
  edge: 'left' | 'right';
  /** The colour of the surface behind the content that fades out. */
  color: string;
  width?: number;
  stops?: FadeStops;
  style?: StyleProp<ViewStyle>;
}

/** Fades out the content at one edge of its parent, as a hint that there is more. Touches pass through. */
export function EdgeFade({ edge, color, width = 60, stops = STRONG_FADE, style }: EdgeFadeProps) {
  const [first, second, ...rest] = stops;
  const colorAt = ([, opacity]: Stop) => (opacity === 1 ? color : withOpacity(color, opacity));
  const from = edge === 'left' ? 0 : 1;

  return (
    <LinearGradient
      testID={`edge-fade-${edge}`}
      colors={[colorAt(first), colorAt(second), ...rest.map(colorAt)]}
      locations={[first[0], second[0], ...rest.map(([location]) => location)]}
      start={[from, 0]}
      end={[1 - from, 0]}
      style={[styles.fade, styles[edge], { width }, style]}
    />
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
