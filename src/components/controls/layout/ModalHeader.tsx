import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { RoundButton } from '../../buttons/RoundButton';
import { usePageSheetInsets } from '../../modal/usePageSheetInsets';
import { Text } from '../../primitives/Text';

const OUTER_SLOT = 16;
const INNER_SLOT = 68;

export interface ModalHeaderProps {
  /** The title. Without it the bar has no height, and its buttons float over the content. */
  title?: string;
  showClose?: boolean;
  disableClose?: boolean;
  setIsModalVisible?: (isVisible: boolean) => void;
  /** Runs after the close button has hidden the modal. */
  onClose?: () => void;
  /** Called by the confirm button, which only shows if this is set. */
  onFilter?: () => void;
  disableFilter?: boolean;
  loadingFilter?: boolean;
  rightButton?: ReactNode;
  rightSecondButton?: ReactNode;
  backgroundColor?: string;
  borderColor?: string;
  color?: string;
  iconColor?: string;
  iconBackgroundColor?: string;
}

export function ModalHeader({
  title,
  showClose = false,
  disableClose = false,
  setIsModalVisible,
  onClose,
  onFilter,
  disableFilter = false,
  loadingFilter = false,
  rightButton,
  rightSecondButton,
  backgroundColor,
  borderColor,
  color,
  iconColor,
  iconBackgroundColor,
}: ModalHeaderProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { top } = usePageSheetInsets();
  const usesInnerSlot = (onFilter && rightButton) || (showClose && rightSecondButton);
  const usesOuterSlot = showClose || onFilter || rightButton || rightSecondButton;
  const outerMargin = usesOuterSlot ? INNER_SLOT : 20;

  function close() {
    setIsModalVisible?.(false);
    onClose?.();
  }

  return (
    <View style={[styles.frame, { paddingTop: top, backgroundColor: backgroundColor ?? colors.header }]}>
      <View style={!!title && [styles.bar, { borderColor: borderColor ?? colors.borderTop }]}>
        {showClose && (
          <RoundButton
            label={t.locale.close}
            diameter={44}
            iconName="close"
            iconSize={18}
            iconColor={disableClose ? colors.textDisabled : (iconColor ?? colors.filterHeader)}
            backgroundColor={iconBackgroundColor ?? colors.iconBackground}
            disabled={disableClose}
            onPress={close}
            style={[styles.slot, onFilter || rightButton ? { left: OUTER_SLOT } : { right: OUTER_SLOT }]}
          />
        )}
        {!!title && (
          <Text
            role="heading"
            size={21}
            weight="bold"
            numberOfLines={1}
            color={color ?? colors.filterHeader}
            style={[styles.title, { marginHorizontal: usesInnerSlot ? INNER_SLOT + 48 : outerMargin }]}
          >
            {title}
          </Text>
        )}
        {!!rightButton && (
          <View style={[styles.slot, { right: onFilter ? INNER_SLOT : OUTER_SLOT }]}>{rightButton}</View>
        )}
        {!!rightSecondButton && (
          <View style={[styles.slot, { right: showClose ? INNER_SLOT : OUTER_SLOT }]}>{rightSecondButton}</View>
        )}
        {onFilter && (
          <RoundButton
            label={t.locale.ok}
            diameter={44}
            iconName="check"
            iconSize={18}
            iconColor={disableFilter && !loadingFilter ? colors.textDisabled : (iconColor ?? colors.alwaysWhite)}
            backgroundColor={disableFilter ? colors.tavorinBlueDisabled : (iconBackgroundColor ?? colors.tavorinBlue)}
            isLoading={loadingFilter}
            disabled={disableFilter || loadingFilter}
            onPress={() => onFilter()}
            style={[styles.slot, { right: OUTER_SLOT }]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { zIndex: 1 },
  bar: { height: 55, borderBottomWidth: 1, justifyContent: 'center' },
  title: { textAlign: 'center' },
  slot: { position: 'absolute', top: 5, height: 44, justifyContent: 'center' },
});
