import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { useIconLabel } from '../../buttons/useIconLabel';
import { Icon } from '../../icons/Icon';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { FieldNote, REQUIRED_MARK } from './FieldLabel';

export interface FieldAccessoryProps {
  /** Called with an empty text by the clear button, which shows while the field has text. */
  onClearButton?: (text: '') => void;
  iconRight?: IconName | false;
  iconRightOnPress?: () => void;
  /** What a press on the glyph does, for screen readers. */
  iconRightLabel?: string;
  /** Stands left of `iconRight`. */
  iconRight2?: IconName | false;
  iconRight2OnPress?: () => void;
  iconRight2Label?: string;
  iconRight2Loading?: boolean;
  /** Shows a spinner in place of the clear button and both glyphs. */
  loading?: boolean;
}

interface Props extends FieldAccessoryProps {
  hasText: boolean;
  showsRequiredMark: boolean;
  /** The box's right padding. An absolutely placed view ignores it, so this component adds it to its own `right`. */
  inset: number;
}

/** The buttons and marks over the right end of a text field. */
export function FieldAccessories({ hasText, showsRequiredMark, inset, loading, ...props }: Props) {
  const { onClearButton, iconRight, iconRight2 } = props;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const edgeWithoutGlyph = onClearButton ? 13 : 6;

  return (
    <View style={[styles.area, { right: (iconRight ? 12 : edgeWithoutGlyph) + inset }]}>
      {showsRequiredMark && (
        <View style={styles.mark}>
          <FieldNote>{`${REQUIRED_MARK}    `}</FieldNote>
        </View>
      )}
      <View style={styles.buttons}>
        {!loading && onClearButton && hasText && (
          <TouchableOpacity aria-label={t.locale.clear} onPress={() => onClearButton('')} style={styles.clear}>
            <Icon name="close-circle" size={13} color={colors.inputIcon} />
          </TouchableOpacity>
        )}
        {!loading && iconRight2 && (
          <Glyph
            name={iconRight2}
            label={props.iconRight2Label}
            onPress={props.iconRight2OnPress}
            isLoading={props.iconRight2Loading}
            style={!!iconRight && styles.beforeGlyph}
          />
        )}
        {!loading && iconRight && (
          <Glyph name={iconRight} label={props.iconRightLabel} onPress={props.iconRightOnPress} />
        )}
        {loading && <ActivityIndicator style={styles.glyph} />}
      </View>
    </View>
  );
}

interface GlyphProps {
  name: IconName;
  label?: string;
  onPress?: () => void;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

function Glyph({ name, label, onPress, isLoading, style }: GlyphProps) {
  const { colors } = useThemeContext();
  const labelOf = useIconLabel();
  const color = onPress ? colors.text : colors.inputIcon;
  const face = isLoading ? <ActivityIndicator color={color} /> : <Icon name={name} size={15} color={color} />;

  if (!onPress) return <View style={[styles.glyph, styles.passive, style]}>{face}</View>;
  return (
    <TouchableOpacity aria-label={labelOf(name, label)} onPress={() => onPress()} style={[styles.glyph, style]}>
      {face}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    zIndex: 20,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  mark: { marginTop: 6, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  clear: { padding: 4, marginTop: 1.5, zIndex: 1 },
  glyph: { padding: 4 },
  beforeGlyph: { marginRight: 8 },
  passive: { pointerEvents: 'none' },
});
