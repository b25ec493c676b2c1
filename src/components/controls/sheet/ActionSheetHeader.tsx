import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Text } from '../../primitives/Text';
import { SheetButton } from './SheetButton';

export interface ActionSheetHeaderProps {
  title?: string;
  handleClose?: () => void;
  /** Called by the check button, which only shows if this is set, and can be pressed while `canConfirm` is true. */
  handleConfirm?: () => void;
  canConfirm?: boolean;
  handleDelete?: () => void;
  showDelete?: boolean;
  handleAdd?: () => void;
  handleAddIconName?: IconName;
  /** What the add button does, for screen readers. */
  addLabel?: string;
  handleEdit?: () => void;
  showEdit?: boolean;
  editIcon?: IconName;
  editColor?: string;
  editTextColor?: string;
  /**
   * Shows the add and edit buttons, and puts the delete button beside them on the right. The close button moves to the
   * left, unless there is an add button but no check button.
   */
  multiSelect?: boolean;
  /** Shows a spinner in place of the actions. The sheet can still be closed. */
  isLoading?: boolean;
  /** The sheet has a drag handle. The header then moves up towards the handle. */
  gestureEnabled?: boolean;
  leftButtons?: ReactNode;
}

export function ActionSheetHeader({
  title,
  handleClose,
  handleConfirm,
  canConfirm = false,
  handleDelete,
  showDelete,
  handleAdd,
  handleAddIconName = 'add-user',
  addLabel,
  handleEdit,
  showEdit,
  editIcon = 'edit',
  editColor,
  editTextColor,
  multiSelect = false,
  isLoading = false,
  gestureEnabled = false,
  leftButtons,
}: ActionSheetHeaderProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [rightWidth, setRightWidth] = useState(0);
  const closesOnLeft = multiSelect && (!handleAdd || !!handleConfirm);

  const close = handleClose && <SheetButton iconName="close" onPress={handleClose} />;
  const remove = showDelete && handleDelete && (
    <SheetButton iconName="trash" iconColor={colors.alwaysWhite} backgroundColor={colors.red} onPress={handleDelete} />
  );
  const confirm = (
    <SheetButton
      iconName="check"
      iconColor={colors.alwaysWhite}
      backgroundColor={canConfirm || isLoading ? colors.tavorinBlue : colors.tavorinBlueDisabled}
      isLoading={isLoading}
      disabled={!canConfirm || isLoading}
      onPress={handleConfirm}
    />
  );

  return (
    <View style={[styles.row, { marginTop: gestureEnabled ? -8 : 2 }]}>
      <Text
        role="heading"
        size={18}
        weight="semiBold"
        numberOfLines={2}
        color={colors.filterHeader}
        style={[styles.title, { marginHorizontal: Math.max(50, rightWidth) }]}
      >
        {title}
      </Text>
      <View style={[styles.group, styles.left]}>
        {leftButtons}
        {closesOnLeft && close}
        {!isLoading && !multiSelect && remove}
      </View>
      <View style={[styles.group, styles.right]} onLayout={(event) => setRightWidth(event.nativeEvent.layout.width)}>
        {!isLoading && multiSelect && (
          <>
            {handleAdd && (
              <SheetButton iconName={handleAddIconName} label={addLabel ?? t.locale.add_contact} onPress={handleAdd} />
            )}
            {showEdit && handleEdit && (
              <SheetButton
                iconName={editIcon}
                label={t.locale.edit}
                iconColor={editTextColor}
                backgroundColor={editColor}
                onPress={handleEdit}
              />
            )}
            {remove}
          </>
        )}
        {!closesOnLeft && close}
        {(isLoading || handleConfirm) && confirm}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, paddingHorizontal: 10, marginBottom: 4, justifyContent: 'center' },
  title: { textAlign: 'center', lineHeight: 22 },
  group: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center' },
  left: { left: 10 },
  right: { right: 10 },
});
