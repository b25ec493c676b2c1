import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { Row, Rows } from '../modal/Rows';
import { type AddressSearchResult, addressTypeList, getIconsByType, type ResultType } from './results';

interface ResultListProps {
  results: readonly AddressSearchResult[];
  onSelect: (result: AddressSearchResult) => void;
}

export function ResultList({ results, onSelect }: ResultListProps) {
  const { t } = useLanguageContext();

  function choose(result: AddressSearchResult) {
    haptics.trigger('impactLight');
    onSelect(result);
  }

  if (results.length === 0) return null;
  return (
    <Rows title={t.locale.search_searchresults}>
      {results.map((result, index) => (
        <Row key={index} icon={getIconsByType(result.type)} text={result.name} onPress={() => choose(result)}>
          {result.type && <Tag type={result.type} />}
        </Row>
      ))}
    </Rows>
  );
}

function Tag({ type }: { type: ResultType }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { name, color } = addressTypeList[type];

  return (
    <View backgroundColor={colors[color]} style={styles.tag}>
      <Text size={10} weight="bold" color={colors.alwaysWhite}>
        {t.locale[name]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { minWidth: 64, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, alignItems: 'center' },
});
