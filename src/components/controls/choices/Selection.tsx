import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { italicStyle } from '../../styles/fonts';
import { FieldLabel } from '../fields/FieldLabel';
import { fieldStyles } from '../fields/fieldStyles';
import { type AnyOption, type Choice, choose, chosenOptions } from './options';
import { ResultChip, SelectionCard } from './SelectionCard';

export type SelectionProps<Option extends AnyOption> = Choice<Option> & {
  title?: string;
  /** Hides the title, which still names the control for screen readers. */
  hideTitle?: boolean;
  items: readonly Option[];
  isRequired?: boolean;
  isDisabled?: boolean;
  /** Shows all `items` as chosen, read-only. */
  isResultView?: boolean;
};

/** A titled group of chips. In a single choice, the user can choose another chip but not deselect the chosen one. */
export function Selection<Option extends AnyOption>(props: SelectionProps<Option>) {
  const { title, items, isMultiple = false, isRequired, isDisabled, isResultView } = props;
  const chosen = chosenOptions(props.selected);

  if (isResultView) return <Result title={title} items={items} />;
  return (
    <View role={isMultiple ? 'group' : 'radiogroup'} aria-label={title} style={fieldStyles.column}>
      {!!title && !props.hideTitle && (
        <FieldLabel isRequired={isRequired} isMultiple={isMultiple} style={fieldStyles.label}>
          {title}
        </FieldLabel>
      )}
      <View style={styles.chips}>
        {items.map((item) => (
          <SelectionCard
            key={String(item.value)}
            label={item.label}
            isMarked={chosen.some(({ value }) => value === item.value)}
            isMultiple={isMultiple}
            isDisabled={isDisabled}
            onPress={() => choose(props, item)}
          />
        ))}
      </View>
    </View>
  );
}

function Result({ title, items }: { title?: string; items: readonly AnyOption[] }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View role="group" aria-label={title} style={fieldStyles.column}>
      {!!title && <Text weight="medium">{title}</Text>}
      <View style={styles.chips}>
        {items.map((item) => (
          <ResultChip key={String(item.value)} label={item.label} />
        ))}
        {items.length === 0 && (
          <Text color={colors.textLight} style={styles.none}>
            {t.locale.no_selection}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  none: { ...italicStyle, opacity: 0.7 },
});
