import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { haptics } from '@/platform/haptics';
import { Popover, type PopoverProps } from '../controls/popover/Popover';
import { Icon } from '../icons/Icon';
import { Divider } from '../primitives/Divider';
import { Text } from '../primitives/Text';
import { TouchableOpacity } from '../primitives/TouchableOpacity';
import type { FontWeightName } from '../styles/fonts';

export interface TooltipOption {
  type?: 'option' | 'divider';
  label?: string;
  icon?: IconName;
  color?: string;
  size?: number;
  weight?: FontWeightName;
  /** Called when the option is chosen, unless the menu has an `onSelect` of its own. */
  onSelect?: () => void;
}

interface TooltipProps<Option extends TooltipOption> {
  /** The element that opens the menu. It must not be touchable itself. */
  children: ReactNode;
  /** The opening element's name for screen readers. Without it, the element's content is read. */
  label?: string;
  options: readonly Option[];
  /** Called when the menu has been opened. */
  onPress?: () => void;
  triggerOnLongPress?: boolean;
  position?: PopoverProps['position'];
  onSelect?: (option: Option) => void;
  /** Style of the opening element. */
  style?: StyleProp<ViewStyle>;
}

/** Opens a small menu or an explanation in a popover beside its children. */
export function Tooltip<Option extends TooltipOption>({
  children,
  label,
  options,
  onPress,
  triggerOnLongPress = false,
  position,
  onSelect,
  style,
}: TooltipProps<Option>) {
  const { colors } = useThemeContext();
  const trigger = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const chosenAction = useRef<() => void>(undefined);

  function open() {
    setIsOpen(true);
    if (!onPress) return;
    onPress();
    haptics.trigger('impactLight');
  }

  function choose(option: Option) {
    setIsOpen(false);
    chosenAction.current = onSelect ? () => onSelect(option) : option.onSelect;
    if (chosenAction.current) haptics.trigger('impactLight');
  }

  // Runs the chosen action after the menu has gone. iOS would dismiss a camera or share sheet together with the menu.
  function runChosenAction() {
    const action = chosenAction.current;
    chosenAction.current = undefined;
    action?.();
  }

  return (
    <>
      <TouchableOpacity
        innerRef={trigger}
        // Content with a menu on a long press isn't a button, so screen readers should read it as what it is.
        role={triggerOnLongPress ? 'none' : 'button'}
        aria-label={label}
        {...(triggerOnLongPress ? { onLongPress: open } : { onPress: open })}
        style={style}
      >
        {children}
      </TouchableOpacity>
      <Popover
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onClosed={runChosenAction}
        anchorRef={trigger}
        position={position}
        label={label}
        style={styles.menu}
      >
        {options.map((option, index) =>
          option.type === 'divider' ? (
            <Divider key={index} color={colors.borderTab} style={styles.divider} />
          ) : (
            <Entry key={option.label} option={option} onPress={() => choose(option)} />
          ),
        )}
      </Popover>
    </>
  );
}

function Entry({ option, onPress }: { option: TooltipOption; onPress: () => void }) {
  const { type, label, icon, color, size = 16, weight = 'semiBold' } = option;
  if (type === 'option' && !label) return null;

  return (
    <TouchableOpacity role="menuitem" aria-label={label} hitSlop={0} onPress={onPress} style={styles.entry}>
      {icon && <Icon name={icon} size={size - 1} color={color} />}
      <Text size={size} weight={weight} color={color} style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  menu: { minWidth: 80, paddingVertical: 5, paddingHorizontal: 10 },
  divider: { marginVertical: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingHorizontal: 5 },
  label: { flexShrink: 1 },
});
