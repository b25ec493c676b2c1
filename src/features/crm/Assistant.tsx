import { StyleSheet, View } from 'react-native';
import { SignInGate, sharedStyles, Tabs } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import { bottomTab } from '@/core/options';
import { Agenda } from '@/features/calendar';
import { MainHeader } from '@/features/search';
import { AlertsTab } from './hub/AlertsTab';
import { ContactsTab } from './hub/ContactsTab';
import { useAlertChoices, useContactChoices } from './hub/choices';
import { HubActions } from './hub/HubActions';
import { TAB_BAR_HEIGHT } from './hub/StickyHeader';
import { useSubTab } from './hub/useSubTab';
import { Summary } from './summary/Summary';

/**
 * Despite its name, this is not the AI assistant but the CRM hub: the agenda, the contact directory, the alerts and a
 * summary of them all.
 */
export function Assistant() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { notificationFilterId } = useContactsContext();
  const { tabs, subTab, selectSubTab } = useSubTab();
  const contactChoices = useContactChoices();
  const alertChoices = useAlertChoices();
  const mayRefresh = !contactChoices.isFollowSyncOn && notificationFilterId === null;

  return (
    <View testID="crm-hub" style={sharedStyles.flex1}>
      <MainHeader title={bottomTab(t, 'assistant').label} />
      <View style={sharedStyles.flex1}>
        <View testID="hub-tabs" style={styles.tabBar}>
          <Tabs
            tabs={tabs}
            activeTab={{ value: subTab }}
            setActiveTab={({ value }) => selectSubTab(value)}
            backgroundColor={colors.tavorinRed}
          />
        </View>
        {subTab === 'agenda' ? (
          <View style={styles.agenda}>
            <Agenda />
          </View>
        ) : (
          <SignInGate>
            {subTab === 'contact' && <ContactsTab choices={contactChoices} />}
            {subTab === 'alert' && <AlertsTab choices={alertChoices} mayRefresh={mayRefresh} />}
            {subTab === 'summary' && <Summary mayRefresh={mayRefresh} />}
          </SignInGate>
        )}
      </View>
      <HubActions key={subTab} subTab={subTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, height: TAB_BAR_HEIGHT },
  agenda: { flex: 1, marginTop: TAB_BAR_HEIGHT },
});
