import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { endpoints } from '@/core/endpoints';
import { put, withQuery } from '@/core/http';
import type { IconName } from '@/core/icons';
import { type CurrencyOption, currencyList } from '@/core/options';
import { Currencies } from '@/core/reference';
import { attempt, confirmWrite } from '@/core/requests';
import { Icon } from '../../icons/Icon';
import { Tooltip } from '../../info/Tooltip';
import type { PopoverProps } from '../popover/Popover';

const GLYPHS: Partial<Record<Currencies, IconName>> = {
  [Currencies.Try]: 'value',
  [Currencies.Eur]: 'euro',
  [Currencies.Usd]: 'dollar',
};

async function saveCurrency({ value }: CurrencyOption) {
  const address = withQuery(endpoints.users.currency, { currency: value });
  const { success } = await confirmWrite(put<{ success?: boolean }>(address));
  if (success === false) throw new Error('The service refused the currency.');
  return { currency: value };
}

interface CurrencyProps {
  containerStyle?: StyleProp<ViewStyle>;
  color?: string;
  size?: number;
  position?: PopoverProps['position'];
}

/** The currency picker in headers. The chosen currency applies at once, and is undone if it can't be saved. */
export function Currency({ containerStyle, color, size = 20, position }: CurrencyProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { currency, chooseCurrency, changeUser, isVisitor } = useUserContext();
  const glyph = currency && GLYPHS[currency.value];

  function defineCurrency(picked: CurrencyOption) {
    const save = () => attempt(() => changeUser(() => saveCurrency(picked)), { logLine: 'Error defining currency:' });
    void chooseCurrency(picked, async () => isVisitor || (await save()).isDone);
  }

  const options = currencyList.map((option) => {
    const isCurrent = option.value === currency?.value;
    return {
      label: option.label,
      size: 15,
      weight: isCurrent ? ('semiBold' as const) : ('regular' as const),
      color: isCurrent ? colors.text : colors.textDark,
      onSelect: () => defineCurrency(option),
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
