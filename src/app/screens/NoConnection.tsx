import { useLanguageContext, useThemeContext } from '@/contexts';
import { Notice } from './Notice';

export function NoConnection() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  return <Notice icon="no-connection" color={colors.tavorinBlue} isLooping message={t.locale.no_internet} />;
}
