import { AnimatedActionButton, useTabActions } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { defaultTabList, valuationTabList } from '@/core/actions';
import { navigate } from '@/core/navigation';
import { nearbyListings } from './loading/api';

/** The home screen's speed dial. Its actions differ between signed-in users and visitors. */
export function HomeActions() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin, location } = useUserContext();
  const callbacks = {
    ...useTabActions('valuation'),
    Comparable: () => navigate('Analysis', { activeTab: 'comparable', ...nearbyListings() }),
  };

  const dial = isLogin ? valuationTabList(t, colors, callbacks, true, location) : defaultTabList(t, colors, callbacks);
  return <AnimatedActionButton {...dial} />;
}
