import { useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FloatingIconButton, Icon, OverlayWindow, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { showMessage } from '@/core/messages';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView/interface';
import { isMapSitePage, panoramaPage, saysNoPanorama } from './panoramaPage';

interface StreetViewProps extends Partial<Coordinate> {
  /** With a title the button is a row of text; without one it is round. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** The icon's size. */
  size?: number;
  disabled?: boolean;
}

/** A button that opens the street-level panorama nearest to a point. */
export function StreetView({ latitude, longitude, title, style, size, disabled = false }: StreetViewProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [visible, setVisible] = useState(false);
  const page = panoramaPage({ latitude, longitude }, colors);
  const color = disabled ? colors.textDisabled : colors.text;

  function noStreetView() {
    setVisible(false);
    showMessage({ message: t.locale.no_streetview, type: 'default' });
  }

  const open = () => (page ? setVisible(true) : noStreetView());
  const close = () => setVisible(false);

  return (
    <>
      {title ? (
        <TouchableOpacity disabled={disabled} onPress={open} style={style ?? styles.row}>
          <Icon name="street-view" size={size} color={color} />
          <Text weight="medium" color={color}>
            {title}
          </Text>
        </TouchableOpacity>
      ) : (
        <FloatingIconButton
          iconName="street-view"
          label={t.locale.heroStreet}
          iconSize={size}
          iconColor={disabled ? colors.textDisabled : colors.filterHeader}
          backgroundColor={colors.inputBackground}
          position="relative"
          containerStyle={style}
          disabled={disabled}
          onPress={open}
        />
      )}
      <OverlayWindow
        visible={visible}
        animationType="slide"
        presentationStyle="pageSheet"
        allowSwipeDismissal
        backdropColor={colors.realBlack}
        aria-label={t.locale.heroStreet}
        onRequestClose={close}
      >
        {page && <Viewer page={page} onClose={close} onNoPanorama={noStreetView} />}
      </OverlayWindow>
    </>
  );
}

function Viewer({ page, onClose, onNoPanorama }: { page: string; onClose: () => void; onNoPanorama: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const webView = useRef<WebViewHandle>(null);
  const black = [styles.fill, { backgroundColor: colors.realBlack }];

  return (
    <SafeAreaView style={black}>
      <View style={styles.fill}>
        <WebView
          ref={webView}
          source={{ html: page }}
          accessibilityLabel={t.locale.heroStreet}
          style={black}
          forceDarkOn
          incognito
          mixedContentMode="always"
          injectedJavaScriptBeforeContentLoaded="window.chrome = true;"
          renderLoading={() => (
            <View style={[styles.loading, { backgroundColor: colors.realBlack }]}>
              <ActivityIndicator size="small" color={colors.alwaysWhite} />
            </View>
          )}
          onShouldStartLoad={isMapSitePage}
          onLoad={() => webView.current?.postMessage(JSON.stringify({ type: 'get' }))}
          onMessage={(message) => saysNoPanorama(message) && onNoPanorama()}
        />
        <FloatingIconButton iconName="close" onPress={onClose} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 10, overflow: 'hidden' },
  fill: { flex: 1 },
  loading: { position: 'absolute', inset: 0, zIndex: 999, alignItems: 'center', justifyContent: 'center' },
});
