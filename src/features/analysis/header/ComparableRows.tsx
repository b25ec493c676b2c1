import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnimatedTabBar, SearchInput, sharedStyles } from '@/components';
import type { AnalysisChoices } from '../screen/choices';
import { FilterButton, FoldingRow, HeaderRow } from './HeaderRow';

const TYPING_PAUSE_MS = 500;

export function ComparableRows({ comparables }: AnalysisChoices) {
  return (
    <>
      <FoldingRow>
        <TitleSearch onSearch={comparables.setSearchText} />
        <FilterButton onPress={() => comparables.setIsFilterOpen(true)} />
      </FoldingRow>
      <HeaderRow>
        <AnimatedTabBar
          list={comparables.sources}
          searchType={{ value: comparables.source }}
          setSearchType={({ value }) => comparables.setSource(value)}
          containerStyle={sharedStyles.flex1}
        />
      </HeaderRow>
    </>
  );
}

function TitleSearch({ onSearch }: { onSearch: (text: string) => void }) {
  const [typed, setTyped] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => onSearch(typed), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed, onSearch]);

  return (
    <SearchInput
      value={typed}
      onChangeText={setTyped}
      containerStyle={styles.search}
      textInputContainerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, marginTop: 5, marginHorizontal: 5 },
  box: { height: 38, minHeight: 38 },
});
