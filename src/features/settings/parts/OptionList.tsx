import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, Icon, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

interface OptionListProps<Option> {
  options: readonly Option[];
  isChosen: (option: Option) => boolean;
  onPress: (option: Option) => void;
  /** Lets the user choose several options. Each row then ends in a check box. */
  isMultiple?: boolean;
  /** Shown at the end of the chosen row, in place of a check mark. */
  mark?: { icon: IconName; color: string };
}

export function OptionList<Option extends { label: string }>({
  options,
  isChosen,
  onPress,
  isMultiple = false,
  mark,
}: OptionListProps<Option>) {
  const { colors } = useThemeContext();

  return (
    <View role={isMultiple ? 'group' : 'radiogroup'}>
      {options.map((option) => {
        const isOn = isChosen(option);
        return (
          <Fragment key={option.label}>
            <TouchableOpacity
              role={isMultiple ? 'checkbox' : 'radio'}
              aria-label={option.label}
              aria-checked={isOn}
              hitSlop={0}
              onPress={() => onPress(option)}
              style={styles.row}
            >
              <Text size={16} weight={isOn ? 'semiBold' : 'regular'}>
                {option.label}
              </Text>
              {isMultiple && (
                <Icon
                  name={isOn ? 'checkbox-checked' : 'checkbox'}
                  color={isOn ? colors.tavorinBlue : colors.textLight}
                />
              )}
              {!isMultiple && isOn && <Icon name={mark?.icon ?? 'check'} color={mark?.color} />}
            </TouchableOpacity>
            <Divider />
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
