import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView/interface';
import { ReadFailure } from '../lists/ReadFailure';
import { useStayOnHost } from './useStayOnHost';

/** Sets a property by which some pages recognise a browser. */
const POSE_AS_BROWSER = 'window.chrome=true';

interface WebPageProps extends WebViewProps {
  /** Keeps no cookies, cache or history after the view has closed, and tells the page that it is in a browser. */
  isPrivate?: boolean;
  backgroundColor?: string;
  spinnerColor?: string;
}

/**
 * A web page that fills its parent and follows the theme. A spinner covers it while it loads. If it can't be loaded, a
 * message says so, unless the caller has an `onError` of its own.
 */
export function WebPage(props: WebPageProps) {
  const { colors } = useThemeContext();
  const [hasFailed, setHasFailed] = useState(false);
  const backgroundColor = props.backgroundColor ?? colors.background;

  return hasFailed ? (
    <View style={[styles.failure, { backgroundColor }]}>
      <ReadFailure onRetry={() => setHasFailed(false)} />
    </View>
  ) : (
    <OpenPage onError={() => setHasFailed(true)} {...props} backgroundColor={backgroundColor} />
  );
}

/** One attempt at the page. Each may be redirected to another host. */
function OpenPage({ isPrivate = false, backgroundColor, spinnerColor, style, ...props }: WebPageProps) {
  const { colors, theme } = useThemeContext();
  const navigation = useStayOnHost(props);

  return (
    <WebView
      forceDarkOn={theme === 'dark'}
      incognito={isPrivate}
      injectedJavaScriptBeforeContentLoaded={isPrivate ? POSE_AS_BROWSER : undefined}
      renderLoading={() => (
        <View style={[styles.cover, { backgroundColor }]}>
          <ActivityIndicator size="small" color={spinnerColor ?? colors.text} />
        </View>
      )}
      {...props}
      {...navigation}
      style={[styles.page, { backgroundColor }, style]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  cover: { position: 'absolute', inset: 0, zIndex: 999, alignItems: 'center', justifyContent: 'center' },
});
