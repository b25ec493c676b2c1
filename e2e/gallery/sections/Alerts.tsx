import { NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { App } from '@/app/App';
import { screenLoaders } from '@/app/navigators/screenLoaders';
import { AnimatedTabBar, Button, Filter, SearchInput, sharedStyles } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { AlertList, alertKindPills, newAlertFilter, useAlertList } from '@/features/alerts';
import { FilterContactField } from '@/features/contacts';

function AlertsTab() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [searchText, setSearchText] = useState('');
  const [kind, setKind] = useState(0);
  const [filter, setFilter] = useState(() => newAlertFilter(t, true));
  const alerts = useAlertList({ searchText, kind, filter });

  const controls = (
    <View style={{ padding: 10, gap: 6, backgroundColor: colors.header }}>
      <Button onPress={() => navigate('AlertAdd')}>{t.locale.alarm_new}</Button>
      <SearchInput value={searchText} onChangeText={setSearchText} editable={!alerts.isLoading} />
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <AnimatedTabBar
          list={alertKindPills(t)}
          searchType={{ value: kind }}
          setSearchType={({ value }) => setKind(value)}
          containerStyle={sharedStyles.flex1}
        />
        <Filter options={filter} setOptions={setFilter} sort={false} ContactField={FilterContactField} />
      </View>
    </View>
  );
  return <AlertList alerts={alerts} stickyHeader={controls} />;
}

screenLoaders.Assistant = () => AlertsTab;

/** The whole app, with the alert list as its CRM tab. */
export default function Alerts() {
  return (
    <NavigationIndependentTree>
      <App />
    </NavigationIndependentTree>
  );
}
