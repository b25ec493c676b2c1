import type { RefreshControlProps } from 'react-native';
import { useThemeContext } from '@/contexts';
import { PullToRefresh } from '@/platform/PullToRefresh';

/** Pull to refresh in the theme's colours, for the `refreshControl` of any scroll view. */
export function RefreshControl(props: RefreshControlProps) {
  const { colors } = useThemeContext();

  return (
    <PullToRefresh
      tintColor={colors.textLight}
      colors={[colors.textLight]}
      progressBackgroundColor={colors.backgroundSecond}
      {...props}
    />
  );
}
