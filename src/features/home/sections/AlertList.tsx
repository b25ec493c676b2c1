import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { cardConstants, createModernCardStyles, View } from '@/components';
import { useLanguageContext, useMapNavigation, useMapTrip, useThemeContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { openMatches, RingingBell } from '@/features/alerts';
import { Section } from './Section';
import { Strip, StripCard } from './Strip';

/** The user's alerts that are switched on. */
export function AlertList({ alerts, isLoading }: { alerts: readonly AlertListItem[]; isLoading: boolean }) {
  const { t } = useLanguageContext();
  const { isSmallPhone } = useThemeContext();
  const { goToWorld } = useMapNavigation();
  const trip = useMapTrip();
  if (alerts.length === 0) return null;

  return (
    <Section
      testID="home-alerts"
      title={t.locale.layout_menu_alarm}
      onSeeAll={() =>
        trip.start(
          () => goToWorld({ doNotStore: true }),
          () => navigate('Assistant', { activeTab: 'alert' }),
        )
      }
      isLeaving={trip.isBusy}
      isLoading={isLoading}
      skeleton={{ theme: 'contact', length: isSmallPhone ? 4 : 5 }}
    >
      <Strip rows={alerts} renderCard={(alert) => <AlertItem key={alert.Id} alert={alert} />} />
    </Section>
  );
}

function AlertItem({ alert }: { alert: AlertListItem }) {
  const { Id, Name, LastFound } = alert;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // The alert's record when the user last opened it. The bell stops ringing for this record only: the next read of the
  // alerts brings a new one, for which it may ring again.
  const [opened, setOpened] = useState<AlertListItem>();
  const isRinging = Boolean(LastFound) && opened !== alert;

  function open() {
    setOpened(alert);
    openMatches({ Id, Name });
  }

  return (
    <StripCard name={Name ?? t.locale.layout_menu_alarm} onPress={open}>
      <View
        backgroundColor={isRinging ? `${colors.tavorinBlue}20` : colors.backgroundSecond}
        style={[createModernCardStyles(colors).iconContainer, styles.disc]}
      >
        <RingingBell isRinging={isRinging} size={cardConstants.iconSize} />
      </View>
    </StripCard>
  );
}

const styles = StyleSheet.create({ disc: { marginBottom: 0 } });
