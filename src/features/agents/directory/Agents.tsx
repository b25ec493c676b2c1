import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvisorCard, Divider, PlaceList, type PlacePageRequest, sharedStyles, usePlaceList } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { addEventTools, placeParameters } from '@/core/analytics';
import { agentMarkers } from '@/core/domain/agents';
import { bottomTab } from '@/core/options';
import { MainHeader } from '@/features/search';
import { AgentsActions } from './AgentsActions';
import { type AgentChoices, fetchAgents } from './api';
import { ALL_TYPES, agentFilter, agentsSortList, SMART_SORTING } from './options';

/** The directory of agents for the place that the map shows. */
export function Agents() {
  const { t, language } = useLanguageContext();
  const { isPad } = useThemeContext();
  const [sort, setSort] = useState(SMART_SORTING);
  const [propertyType, setPropertyType] = useState(ALL_TYPES);
  const list = useAgents({ language: language.value, sort, propertyType });
  // A line is drawn below the last agent who has a rocket badge. A tablet shows no line, because the agents stand in
  // columns there.
  const lastWithRocket = isPad ? -1 : list.rows.findLastIndex(({ HasListingRocket }) => HasListingRocket);

  return (
    <View testID="agents" style={sharedStyles.flex1}>
      <MainHeader title={bottomTab(t, 'agents').label} />
      <PlaceList
        list={list}
        barHeight={52}
        tabs={{ list: agentsSortList(t), searchType: { value: sort }, setSearchType: ({ value }) => setSort(value) }}
        filter={{
          options: agentFilter(t, propertyType),
          setOptions: (applied) => setPropertyType(Number(applied.propertyType.selected?.value ?? ALL_TYPES)),
        }}
        placeholder="agentCard"
        noDataText={t.locale.agents_error1}
        renderRow={(agent, index) => (
          <>
            <AdvisorCard item={agent} propertyType={propertyType} />
            {index === lastWithRocket && <Divider style={styles.divider} />}
          </>
        )}
      />
      <AgentsActions />
    </View>
  );
}

function useAgents(choices: AgentChoices) {
  const { user } = useUserContext();
  const { country, city, county, district, point } = useMapContext();

  return usePlaceList({
    tab: 'agents',
    key: choices,
    loadPage: (request: PlacePageRequest) => fetchAgents(choices, request),
    idOf: ({ Id }) => Id,
    markersOf: (agents) => ({ group: 'agent', markers: agentMarkers(agents) }),
    onLoaded: ({ category }) =>
      addEventTools('agents_tab', {
        ...placeParameters({ country, city, county, district, point }),
        realestate_type: category ?? '',
        user_id: user?.information.id.value ?? '',
      }),
  });
}

const styles = StyleSheet.create({ divider: { marginTop: 10 } });
