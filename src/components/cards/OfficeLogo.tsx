import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { OnLoadImage } from '../surfaces/OnLoadImage';

interface OfficeLogoProps {
  /** The URL of the picture. Without it, nothing is shown. */
  uri: string | null | undefined;
  /** Width and height of the picture. */
  size: number;
  inCallout?: boolean;
  /** Style of the area behind the picture. */
  style?: StyleProp<ViewStyle>;
}

/** An office's logo. It stands on white in both themes, because logos are drawn for paper. */
export function OfficeLogo({ uri, size, inCallout, style }: OfficeLogoProps) {
  const { colors } = useThemeContext();
  const picture = { width: size, height: size, borderRadius: 7 };

  if (!uri) return null;
  return (
    <View style={[styles.ground, { backgroundColor: colors.alwaysWhite }, style]}>
      <OnLoadImage uri={uri} resizeMode="contain" defaultTheme="light" inCallout={inCallout} style={picture} />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { padding: 1, borderRadius: 8 } });
