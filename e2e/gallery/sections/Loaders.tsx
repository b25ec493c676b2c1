/*
 * Shows the loader, a titled animation on a card and the loading indicator together. It holds no
 * state, so none of them ever gives way to content.
 */
import { Animation, Loading, LoadingIndicator, View } from '@/components';
import { useThemeContext } from '@/contexts';

export default function Loaders() {
  const { colors } = useThemeContext();

  return (
    <>
      <Loading />
      <View backgroundColor={colors.backgroundSecond} style={{ margin: 16, borderRadius: 12 }}>
        <Animation type="valuation" title="Your valuation is being prepared" />
      </View>
      <LoadingIndicator />
    </>
  );
}
