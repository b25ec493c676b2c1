import { StyleSheet, View } from 'react-native';
import { AnimatedTabBar, ShimmerPlaceholder, sharedStyles } from '@/components';
import type { AnalysisChoices } from '../screen/choices';
import { HeaderRow } from './HeaderRow';

export function DemographyRow({ demography }: AnalysisChoices) {
  return (
    <HeaderRow>
      <AnimatedTabBar
        list={demography.options}
        searchType={demography.selected}
        setSearchType={demography.select}
        containerStyle={sharedStyles.flex1}
      />
    </HeaderRow>
  );
}

export function ElectionRow({ election }: AnalysisChoices) {
  return (
    <HeaderRow>
      <View style={sharedStyles.flex1}>
        {!election.options ? (
          <View style={styles.placeholder}>
            <ShimmerPlaceholder theme="transparent" height={30} width="100%" radius={8} />
          </View>
        ) : (
          election.options.length > 0 && (
            <AnimatedTabBar list={election.options} searchType={election.selected} setSearchType={election.select} />
          )
        )}
      </View>
    </HeaderRow>
  );
}

const styles = StyleSheet.create({ placeholder: { marginHorizontal: 5 } });
