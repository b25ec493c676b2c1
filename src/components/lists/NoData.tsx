import { StyleSheet } from 'react-native';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { navigate, navigateOverWizard } from '@/core/navigation';
import { Levels } from '@/core/reference';
import { Button } from '../buttons/Button';
import { Breadcrumbs } from '../controls/breadcrumbs/Breadcrumbs';
import { Icon } from '../icons/Icon';
import { Notice } from './Notice';

const INVESTMENT_LISTINGS = 'Yatırımlık İlanlar';

interface NoDataProps {
  text?: string;
  textSize?: number;
  icon?: IconName;
  /** Shows the map's breadcrumbs, so that the user can go back to a higher level. */
  backButton?: boolean;
  valuationButton?: boolean;
  investmentButton?: boolean;
}

export function NoData({
  text,
  textSize = 15,
  icon = 'info',
  backButton = false,
  valuationButton = false,
  investmentButton = false,
}: NoDataProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Notice symbol={<Icon name={icon} size={22} color={colors.textLight} />} text={text} textSize={textSize}>
      {backButton && <MapBackBar />}
      {valuationButton && (
        <Button
          variant="tertiary"
          icon="valuations"
          style={styles.button}
          onPress={() => navigateOverWizard('ValuationType', {})}
        >
          {t.locale.agent_start}
        </Button>
      )}
      {investmentButton && (
        <Button variant="tertiary" icon="apps" style={styles.button} onPress={() => navigate('Investment')}>
          {INVESTMENT_LISTINGS}
        </Button>
      )}
    </Notice>
  );
}

function MapBackBar() {
  const { activeLevel, breadcrumbs } = useMapContext();
  return activeLevel !== Levels.World && breadcrumbs.length > 0 ? <Breadcrumbs isBack /> : null;
}

const styles = StyleSheet.create({ button: { maxWidth: 400 } });
