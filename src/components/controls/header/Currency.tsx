import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { endpoints } from '@/core/endpoints';
import { put, withQuery } from '@/core/http';
import type { IconName } from '@/core/icons';
import { type CurrencyOption, currencyList } from '@/core/options';
import { Currencies } from '@/core/reference';
import { Icon } from '../../icons/Icon';
import { Tooltip } from '../../info/Tooltip';
import { useSavedChoice } from '../choices/useSavedChoice';
import type { PopoverProps } from '../popover/Popover';

const GLYPHS: Partial<Record<Currencies, IconName>> = {
  [Currencies.Try]: 'value',
  [Currencies.Eur]: 'euro',
  [Currencies.Usd]: 'dollar',
};

async function saveCurrency({ value }: CurrencyOption): Promise<boolean> {
  try {
    const answer = await put<{ success?: boolean }>(withQuery(endpoints.users.currency, { currency: value }));
    return !!answer && answer.success !== false;
  } catch (error) {
    console.error('Error defining currency:', error);
    return false;
  }
}

interface CurrencyProps {
  containerStyle?: StyleProp<ViewStyle>;
  color?: string;
  size?: number;
  position?: PopoverProps['position'];
}

/** The headers' currency picker. A pick applies at once, and is taken back if the service refuses it. */
export function Currency({ containerStyle, color, size = 20, position }: CurrencyProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { currency, setCurrency, isLogin } = useUserContext();
  const choose = useSavedChoice(currency, setCurrency);
  const glyph = currency && GLYPHS[currency.value];

  const defineCurrency = (picked: CurrencyOption) => choose(picked, async () => !isLogin || saveCurrency(picked));

  const options = currencyList.map((option) => {
    const isCurrent = option.value === currency?.value;
    return {
      label: option.label,
      size: 15,
      weight: isCurrent ? ('semiBold' as const) : ('regular' as const),
      color: isCurrent ? colors.text : colors.textDark,
      onSelect: () => void defineCurrency(option),
    };
  });

  return (
    <View style={containerStyle}>
      <Tooltip label={t.locale.currency} options={options} position={position} style={styles.trigger}>
        {glyph && <Icon name={glyph} size={size} color={color} />}
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { minWidth: 30, minHeight: 30, alignItems: 'center', justifyContent: 'center' },
});
