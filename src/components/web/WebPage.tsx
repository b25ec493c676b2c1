import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView/interface';
import { ReadFailure } from '../lists/ReadFailure';
import { useStayOnHost } from './useStayOnHost';

/** Pages that look for this property treat the web view as a browser. */
const POSE_AS_BROWSER = 'window.chrome=true';

interface WebPageProps extends WebViewProps {
  /** Keeps no cookies, cache or history beyond the view, and tells the page that it is in a browser. */
  isPrivate?: boolean;
  backgroundColor?: string;
  spinnerColor?: string;
}

/**
 * A whole page in a web view: it fills its parent, follows the theme, and is covered by a spinner while it loads. A
 * page that can't be loaded says so, unless the caller has an `onError` of its own.
 */
export function WebPage({ isPrivate = false, backgroundColor, spinnerColor, style, ...props }: WebPageProps) {
  const { colors, theme } = useThemeContext();
  const navigation = useStayOnHost(props);
  const ground = { backgroundColor: backgroundColor ?? colors.background };
  const [hasFailed, setHasFailed] = useState(false);

  if (hasFailed) {
    return (
      <View style={[styles.failure, ground]}>
        <ReadFailure onRetry={() => setHasFailed(false)} />
      </View>
    );
  }

  return (
    <WebView
      forceDarkOn={theme === 'dark'}
      incognito={isPrivate}
      injectedJavaScriptBeforeContentLoaded={isPrivate ? POSE_AS_BROWSER : undefined}
      renderLoading={() => (
        <View style={[styles.cover, ground]}>
          <ActivityIndicator size="small" color={spinnerColor ?? colors.text} />
        </View>
      )}
      onError={() => setHasFailed(true)}
      {...props}
      {...navigation}
      style={[styles.page, ground, style]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  cover: { position: 'absolute', inset: 0, zIndex: 999, alignItems: 'center', justifyContent: 'center' },
});
