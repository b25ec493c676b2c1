import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { HapticTouchable } from '../../buttons/HapticTouchable';
import { PillHolder, PillSeparator, usePillStyle } from '../../buttons/Pill';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';

export interface BottomActionButtonListProps {
  children: string;
  /** Primary and tertiary are red, secondary is blue. Tertiary has a grey label. */
  type?: 'primary' | 'secondary' | 'tertiary';
  /** Colour of the label, the separators, the glyphs and the spinner. */
  color?: string;
  size?: number;
  onCancel: () => void;
  /** Shares the selection. */
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  positionLeft?: boolean;
  /** The screen is one of the tabs, so the pill stands above the tab bar. */
  inDrawer?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A floating pill that describes the selected items, with buttons to deselect or to share them. */
export function BottomActionButtonList({
  children,
  type = 'primary',
  color,
  size = 17,
  onCancel,
  onPress,
  disabled = false,
  isLoading = false,
  positionLeft = false,
  inDrawer = false,
  style,
}: BottomActionButtonListProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { bottom } = useSafeAreaInsets();
  const pill = usePillStyle(type === 'secondary' ? colors.tavorinBlue : colors.tavorinRed);
  const contentColor = color ?? (type === 'tertiary' ? colors.textLight : colors.white);
  const edgeClearance = system.isAndroid || bottom === 0 ? 10 : 0;

  return (
    <PillHolder side={positionLeft ? 'left' : 'right'} bottom={bottom + (inDrawer ? 65 : edgeClearance)}>
      <View role="toolbar" aria-label={children} style={[pill, style, (disabled || isLoading) && styles.dimmed]}>
        <Text weight="semiBold" size={size} color={contentColor} numberOfLines={1}>
          {children}
        </Text>
        <PillSeparator color={contentColor} />
        {isLoading ? (
          <ActivityIndicator size="small" color={contentColor} />
        ) : (
          <>
            <HapticTouchable aria-label={t.locale.cancel} onPress={onCancel}>
              <Icon name="close" color={contentColor} />
            </HapticTouchable>
            <PillSeparator color={contentColor} />
            <HapticTouchable aria-label={t.locale.detial_share} disabled={disabled} onPress={onPress}>
              <Icon name="share" color={contentColor} />
            </HapticTouchable>
          </>
        )}
      </View>
    </PillHolder>
  );
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.6 } });
