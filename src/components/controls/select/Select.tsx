import { type ReactNode, type Ref, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { assignRef } from '../assignRef';
import {
  type AnyOption,
  type Choice,
  choose,
  chosenOptions,
  type MultipleChoice,
  type SingleChoice,
} from '../choices/options';
import { FieldLabel } from '../fields/FieldLabel';
import { fieldStyles } from '../fields/fieldStyles';
import { Popover } from '../popover/Popover';
import { Half } from './Half';
import { OptionRow } from './OptionRow';
import { SelectField, type SelectFieldProps } from './SelectField';
import { SelectModal } from './SelectModal';
import { useShownOptions } from './useShownOptions';

interface CommonProps<Option> extends SelectFieldProps {
  options?: readonly Option[];
  /** Whether the list opens as a page sheet, a half sheet at the bottom or a popover. @default "generic" */
  type?: 'generic' | 'half' | 'bubble';
  label?: string;
  /** Title of the list. If the field has no label, screen readers use the title as its name. */
  title?: string;
  /** Adds a search field. Only for a half sheet. */
  search?: boolean;
  /** Sorts the options by label. A page sheet always does. */
  sort?: boolean;
  isRequired?: boolean;
  /** Text size of the box and of a popover's rows. Ignored for a single choice that opens in a sheet. */
  fontSize?: number;
  borderColor?: string;
  buttonBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the box. Without `containerStyle`, the view around the label and the box gets it too. */
  buttonContainerStyle?: StyleProp<ViewStyle>;
  innerRef?: Ref<View>;
  /** Shown in place of the box. A press on it opens the list. */
  children?: ReactNode;
}

export type SelectProps<Option extends AnyOption> = CommonProps<Option> &
  (({ multiselect?: false } & SingleChoice<Option>) | ({ multiselect: true } & MultipleChoice<Option>));

/**
 * The drop-down field. In a half sheet, a multiple choice calls `setSelected` at every press, and `onSelectAfter` when
 * the user confirms. Pass only `onSelectAfter` if closing the sheet should discard the changes.
 */
export function Select<Option extends AnyOption>(props: SelectProps<Option>) {
  const { options = [], type = 'generic', label, title, placeholder, sort = false, isRequired = false } = props;
  const { isDisable, fontSize, textColor, buttonContainerStyle, innerRef, children } = props;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [isOpen, setIsOpen] = useState(false);
  const anchor = useRef<View>(null);

  const choice: Choice<Option> = props.multiselect ? { ...props, isMultiple: true } : props;
  const isMultiple = props.multiselect ?? false;
  const chosen = chosenOptions(props.selected);
  const isBubble = type === 'bubble';
  const name = label || title || placeholder || t.locale.select;
  const close = () => setIsOpen(false);

  function pick(option: Option) {
    close();
    choose(choice, option);
  }

  const trigger = {
    role: 'combobox',
    'aria-label': name,
    'aria-expanded': isOpen,
    disabled: isDisable,
    innerRef: (view: View | null) => {
      anchor.current = view;
      assignRef(innerRef, view);
    },
    onPress: () => {
      if (!isBubble) Keyboard.dismiss();
      setIsOpen(true);
    },
  } as const;

  const isMissing = type === 'half' && isRequired && chosen.length === 0;
  const halfBackground = isDisable ? colors.inputDisabled : props.buttonBackgroundColor;
  const boxColors = {
    borderColor: props.borderColor ?? (isMissing ? colors.red : colors.borderSecond),
    backgroundColor: (type === 'half' && halfBackground) || colors.inputBackground,
  };

  return (
    <View style={props.containerStyle ?? buttonContainerStyle}>
      {!!label && (
        <FieldLabel isRequired={isRequired} isMultiple={isMultiple} style={styles.label}>
          {label}
        </FieldLabel>
      )}
      {children ? (
        <TouchableOpacity {...trigger}>{children}</TouchableOpacity>
      ) : (
        <SelectField
          {...props}
          trigger={trigger}
          chosen={chosen}
          isMultiple={isMultiple}
          showsRequiredMark={isRequired && !label && !isBubble}
          size={isBubble || isMultiple ? (fontSize ?? 16) : 16}
          style={[boxColors, isBubble && styles.bubbleBox, buttonContainerStyle]}
        />
      )}
      {type === 'generic' && (
        <SelectModal
          title={title || name}
          options={options}
          selected={props.selected}
          multiSelect={isMultiple}
          onSelect={pick}
          isModalVisible={isOpen}
          setIsModalVisible={setIsOpen}
        />
      )}
      {type === 'half' && (
        <Half
          options={options}
          choice={choice}
          sort={sort}
          textColor={textColor}
          title={label || title}
          search={props.search}
          visible={isOpen}
          onClose={close}
        />
      )}
      {isBubble && (
        <Popover
          visible={isOpen}
          onClose={close}
          anchorRef={anchor}
          role="radiogroup"
          label={name}
          borderColor={boxColors.borderColor}
          style={styles.menu}
        >
          <MenuRows
            options={options}
            sort={sort}
            chosen={chosen}
            isMultiple={isMultiple}
            textColor={textColor}
            size={fontSize ?? 17}
            onPress={pick}
          />
        </Popover>
      )}
    </View>
  );
}

interface MenuRowsProps<Option> {
  options: readonly Option[];
  sort: boolean;
  chosen: readonly AnyOption[];
  isMultiple: boolean;
  size: number;
  textColor?: string;
  onPress: (option: Option) => void;
}

function MenuRows<Option extends AnyOption>({
  options,
  sort,
  chosen,
  isMultiple,
  size,
  textColor,
  onPress,
}: MenuRowsProps<Option>) {
  return useShownOptions(options, sort).map((option) => (
    <OptionRow
      key={String(option.value)}
      option={option}
      isMultiple={isMultiple}
      size={size}
      isMarked={chosen.some(({ value }) => value === option.value)}
      iconSize={size - 2}
      color={textColor}
      onPress={() => onPress(option)}
      style={styles.menuRow}
    />
  ));
}

const styles = StyleSheet.create({
  label: { marginBottom: fieldStyles.column.gap + fieldStyles.label.marginBottom },
  bubbleBox: { borderWidth: 0.5 },
  menu: { minWidth: 120, paddingVertical: 5 },
  menuRow: { minHeight: 40, paddingHorizontal: 16 },
});
