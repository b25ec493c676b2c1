import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Modal } from '../../modal/Modal';
import { usePageSheetInsets } from '../../modal/usePageSheetInsets';
import { type AnyOption, chosenOptions } from '../choices/options';
import { SearchInput } from '../fields/SearchInput';
import { Half } from './Half';
import { OptionRow } from './OptionRow';
import { useShownOptions } from './useShownOptions';

export interface SelectModalProps<Option extends AnyOption> {
  options: readonly Option[];
  selected?: AnyOption | readonly AnyOption[] | null;
  /** Called with the chosen option. A half sheet then closes itself, but a page sheet must be hidden by the caller. */
  onSelect?: (option: Option) => void;
  /** Called just after `onSelect`, and only by a half sheet. */
  setSelected?: (option: Option) => void;
  isModalVisible: boolean;
  setIsModalVisible: (isVisible: boolean) => void;
  title?: string;
  search?: boolean;
  /** @default true */
  sort?: boolean;
  /** A page sheet or a half sheet. Here the half sheet only allows a single choice, even with `multiSelect`. */
  type?: 'generic' | 'half';
  multiSelect?: boolean;
}

/** An option list in a sheet, without the drop-down field that a `Select` has. The caller opens the sheet. */
export function SelectModal<Option extends AnyOption>(props: SelectModalProps<Option>) {
  const {
    options,
    selected,
    onSelect,
    setSelected,
    isModalVisible,
    setIsModalVisible,
    title,
    search,
    sort = true,
  } = props;
  const [searchText, setSearchText] = useState('');

  if (props.type === 'half') {
    return (
      <Half
        options={options}
        sort={sort}
        title={title}
        search={search}
        choice={{ selected: chosenOptions(selected)[0], setSelected, onSelectAfter: onSelect }}
        visible={isModalVisible}
        onClose={() => setIsModalVisible(false)}
      />
    );
  }
  return (
    <Modal
      visible={isModalVisible}
      setIsModalVisible={setIsModalVisible}
      title={title}
      showClose
      noScroll
      noPadding
      style={styles.fill}
    >
      {search && <SearchInput value={searchText} onChangeText={setSearchText} containerStyle={styles.search} />}
      <Rows {...props} searchText={searchText} />
    </Modal>
  );
}

function Rows<Option extends AnyOption>({
  options,
  selected,
  onSelect,
  sort = true,
  multiSelect,
  searchText,
}: SelectModalProps<Option> & { searchText: string }) {
  const { colors } = useThemeContext();
  const { bottom } = usePageSheetInsets();
  const shown = useShownOptions(options, sort, searchText);
  const chosen = chosenOptions(selected);

  return (
    <FlashList
      data={shown}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: 40 + bottom }}
      renderItem={({ item }) => (
        <OptionRow
          option={item}
          isMarked={chosen.some(({ value }) => value === item.value)}
          isMultiple={multiSelect}
          size={15}
          color={chosen.length > 0 ? colors.text : undefined}
          onPress={() => onSelect?.(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { marginHorizontal: 20, marginTop: 16, marginBottom: -20 },
});
