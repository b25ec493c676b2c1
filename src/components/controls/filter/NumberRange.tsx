import { StyleSheet, View } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import type { MinMaxOption } from '@/core/options';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { NumberInput } from '../number/NumberInput';
import type { PairType } from '../number/numberRules';

interface NumberRangeProps {
  bounds: readonly MinMaxOption[];
  onChange: (end: PairType, value: string) => void;
  /** Called after a press on plus or minus, and when the user leaves the field in which they have typed. */
  onChangeEnd: (end: PairType) => void;
}

/** The number fields of one filter set, with a link that removes the bounds. */
export function NumberRange({ bounds, onChange, onChangeEnd }: NumberRangeProps) {
  const { t, language } = useLanguageContext();
  const plain = (text: string | undefined) => String(parseLocaleNumber(text, getLocaleForLanguage(language)));

  function liftBounds() {
    for (const { key } of bounds) onChange(key, '0');
  }

  return (
    <View style={styles.column}>
      {bounds.map((bound) => {
        const endChange = () => onChangeEnd(bound.key);
        return (
          <NumberInput
            key={bound.key}
            title={bound.label}
            value={bound.value || '0'}
            setValue={(text) => onChange(bound.key, plain(text))}
            amount={bound.amount}
            isCurrency={bound.currency}
            minimumValue={0}
            onEndTyping={endChange}
            onIncreaseCB={endChange}
            onDecreaseCB={endChange}
          />
        );
      })}
      {bounds.some(({ value }) => Number(value) > 0) && (
        <TouchableOpacity onPress={liftBounds} style={styles.link}>
          <Icon name="eraser" size={10} />
          <Text size={12} style={styles.linkText}>
            {t.locale.any}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  link: { position: 'absolute', top: 2, right: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { textDecorationLine: 'underline' },
});
