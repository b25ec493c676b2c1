import { StyleSheet, View } from 'react-native';
import { Select } from '@/components';
import { STRIP_GAP } from '../modal/TabStrip';
import type { RegionOption } from './region';
import type { Cascade } from './useCascade';

interface CascadeRowProps {
  cascade: Cascade;
  /** There is one select for each placeholder. */
  placeholders: readonly string[];
  /** The depth of the first select. */
  from?: number;
  isClearable?: boolean;
  /** Called with a choice in the row's last select. */
  onLastChoice?: (option: RegionOption) => void;
}

/** Some of a cascade's dropdowns, side by side. */
export function CascadeRow({ cascade, placeholders, from = 0, isClearable = false, onLastChoice }: CascadeRowProps) {
  return (
    <View style={styles.row}>
      {placeholders.map((placeholder, index) => {
        const depth = from + index;
        const options = cascade.optionsAt(depth);

        return (
          <Select
            // When the options change, the new key clears the text with which the user searched the old options.
            key={`${depth}:${cascade.chosen[depth - 1]?.value}`}
            type="half"
            search
            sort
            title={placeholder}
            placeholder={placeholder}
            options={options}
            selected={cascade.chosen[depth]}
            isDisable={options.length === 0}
            isLoading={cascade.isLoadingAt(depth)}
            onSelectAfter={(option: RegionOption) => {
              cascade.choose(depth, option);
              if (index === placeholders.length - 1) onLastChoice?.(option);
            }}
            onClearButton={isClearable ? () => cascade.clear(depth) : undefined}
            isIconVisible={!isClearable || !cascade.chosen[depth]}
            containerStyle={styles.select}
            buttonContainerStyle={styles.box}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: STRIP_GAP },
  select: { flex: 1 },
  box: { gap: 4, paddingHorizontal: 12 },
});
