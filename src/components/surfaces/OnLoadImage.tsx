import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { Theme } from '@/core/theme/palette';
import { escapeAttribute } from '@/core/webPages';
import { system } from '@/platform/system';
import { WebView } from '@/platform/WebView';
import { ImagePlaceholder } from './ImagePlaceholder';

interface OnLoadImageProps {
  /** The picture's address. Without it, the placeholder stays. */
  uri: string | null | undefined;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageContentFit;
  /** The picture is in a map marker's callout, where it has no placeholder. */
  inCallout?: boolean;
  /** The placeholder's theme. Set it for a picture that stands on a light background in both themes. */
  defaultTheme?: Theme;
  /** What a screen reader calls the picture. */
  label?: string;
}

function pictureAsPage(uri: string): string {
  return `<body style="margin:0"><img src="${escapeAttribute(uri)}" style="display:block;width:100vw;height:100vh;object-fit:cover">`;
}

/** A remote picture, with a placeholder until it has loaded or failed. */
export function OnLoadImage({
  uri,
  style,
  resizeMode = 'cover',
  inCallout = false,
  defaultTheme,
  label,
}: OnLoadImageProps) {
  const { theme } = useThemeContext();
  // Kept as an address and not as a flag, because a recycled list row shows one picture after another.
  const [settledUri, setSettledUri] = useState<string>();

  function picture(address: string) {
    // Android draws a callout as one bitmap, in which an image view stays blank.
    if (inCallout && system.isAndroid) {
      return (
        <WebView
          source={{ html: pictureAsPage(address) }}
          scrollEnabled={false}
          accessibilityLabel={label}
          style={StyleSheet.absoluteFill}
        />
      );
    }
    return (
      <Image
        source={address}
        recyclingKey={address}
        priority="low"
        contentFit={resizeMode}
        accessibilityLabel={label ?? ''}
        onLoad={() => setSettledUri(address)}
        onError={() => setSettledUri(address)}
        style={StyleSheet.absoluteFill}
      />
    );
  }

  return (
    <View style={[style, styles.frame]}>
      {!inCallout && (!uri || settledUri !== uri) && <ImagePlaceholder theme={defaultTheme ?? theme} />}
      {uri ? picture(uri) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
