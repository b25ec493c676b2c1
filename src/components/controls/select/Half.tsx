import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AnyOption, type Choice, chosenOptions, toggleOption } from '../choices/options';
import { SearchInput } from '../fields/SearchInput';
import { ActionSheetHeader } from '../sheet/ActionSheetHeader';
import { Sheet } from '../sheet/Sheet';
import { SheetButton } from '../sheet/SheetButton';
import { SheetList } from '../sheet/SheetList';
import { OptionRow } from './OptionRow';
import { useShownOptions } from './useShownOptions';

/** A single choice is set this long after `onSelectAfter` was called, so that the callback still sees the old one. */
const SET_DELAY_MS = 10;

interface ListSettings<Option> {
  options: readonly Option[];
  sort: boolean;
  /** Colour of the unmarked rows. */
  textColor?: string;
}

interface HalfProps<Option extends AnyOption> extends ListSettings<Option> {
  choice: Choice<Option>;
  visible: boolean;
  onClose: () => void;
  title?: string;
  /** Shows a search field in place of the header. */
  search?: boolean;
}

function heightPercent(optionCount: number) {
  if (optionCount === 3) return 30;
  return optionCount < 3 ? 25 : 35;
}

/** The option list as a bottom sheet. `onSelectAfter` gets a multiple choice only when the user confirms it. */
export function Half<Option extends AnyOption>({
  choice,
  visible,
  onClose,
  title,
  search,
  ...list
}: HalfProps<Option>) {
  const [searchText, setSearchText] = useState('');
  const [unconfirmed, setUnconfirmed] = useState<Option[]>();

  function close() {
    setUnconfirmed(undefined);
    onClose();
  }

  function press(option: Option) {
    if (choice.isMultiple) {
      const next = toggleOption(unconfirmed ?? choice.selected, option);
      setUnconfirmed(next);
      choice.setSelected?.(next);
    } else {
      choice.onSelectAfter?.(option);
      close();
      setTimeout(() => choice.setSelected?.(option), SET_DELAY_MS);
    }
  }

  function confirm() {
    if (choice.isMultiple) choice.onSelectAfter?.(unconfirmed ?? [...(choice.selected ?? [])]);
    close();
  }

  const header = search ? (
    <View style={styles.searchRow}>
      <SearchInput value={searchText} onChangeText={setSearchText} containerStyle={styles.search} />
      <SheetButton iconName="close" onPress={close} />
    </View>
  ) : (
    <ActionSheetHeader
      title={title}
      gestureEnabled
      multiSelect={choice.isMultiple}
      handleClose={close}
      handleConfirm={choice.isMultiple ? confirm : undefined}
      canConfirm
    />
  );

  return (
    <Sheet
      visible={visible}
      onClose={close}
      label={title}
      snapPoints={[heightPercent(list.options.length)]}
      closeOnDrag={false}
      closeOnBack={false}
      header={header}
    >
      <Rows
        {...list}
        searchText={searchText}
        marked={unconfirmed ?? chosenOptions(choice.selected)}
        isMultiple={choice.isMultiple}
        onPress={press}
      />
    </Sheet>
  );
}

interface RowsProps<Option> extends ListSettings<Option> {
  searchText: string;
  marked: readonly AnyOption[];
  isMultiple?: boolean;
  onPress: (option: Option) => void;
}

function Rows<Option extends AnyOption>({
  options,
  sort,
  textColor,
  searchText,
  marked,
  isMultiple,
  onPress,
}: RowsProps<Option>) {
  const insets = useSafeAreaInsets();
  const shown = useShownOptions(options, sort, searchText);
  // A stored choice may hold its value as a text where the options hold a number.
  const markedValues = new Set(marked.map(({ value }) => String(value)));

  return (
    <SheetList
      data={shown}
      contentContainerStyle={{ paddingBottom: 50 + insets.bottom }}
      renderItem={({ item }) => (
        <OptionRow
          option={item}
          isMarked={markedValues.has(String(item.value))}
          isMultiple={isMultiple}
          color={textColor}
          onPress={() => onPress(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: 16,
    paddingRight: 10,
    paddingVertical: 4,
  },
  search: { flex: 1, marginBottom: 0 },
});
