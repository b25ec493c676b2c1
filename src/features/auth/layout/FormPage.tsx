/*
 * Wraps a form in the shared `Layout`, with a back button in the header and the theme's
 * background. On request it draws a watermark before the children, so that the content is painted
 * over it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Layout, type LayoutProps, sharedStyles } from '@/components';
import { useThemeContext } from '@/contexts';

interface FormPageProps extends Pick<LayoutProps, 'callback' | 'children'> {
  title?: string;
  /** A large, faint logo lies behind the content. */
  hasWatermark?: boolean;
}

/** The frame of the sign-in and sign-up screens. */
export function FormPage({ title, hasWatermark = false, callback, children }: FormPageProps) {
  const { colors } = useThemeContext();

  return (
    <Layout
      keyboard
      bottomEdge
      header={{ title, left: 'back' }}
      callback={callback}
      backgroundColor={colors.background}
      contentContainerStyle={[sharedStyles.logoutPageContainer, sharedStyles.flexGrow1]}
    >
      {hasWatermark && (
        <View aria-hidden style={styles.watermark}>
          <Icon name="tavorin" size={320} color={colors.text} />
        </View>
      )}
      {children}
    </Layout>
  );
}

/**
 * The watermark is taken out of the layout flow and ignores touches, so it neither moves the form
 * nor blocks its fields. `overflow` cuts off the icon where the screen is smaller than its 320
 * points.
 */
const styles = StyleSheet.create({
  watermark: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    opacity: 0.04,
    pointerEvents: 'none',
  },
});
