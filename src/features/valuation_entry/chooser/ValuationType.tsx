import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layout, sharedStyles, Text, useIsSettled } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate, useScreenParams } from '@/core/navigation';
import { isIberian } from '@/core/options';
import { Levels } from '@/core/reference';
import type { PropertyKind } from '../propertyKind';
import { openWizard } from '../wizard/openWizard';
import { TypeCard } from './TypeCard';
import { CHOOSER_WIDTH, useChooserSizes } from './useChooserSizes';

const rows = [
  [
    { kind: 'housing', icon: 'projects', title: 'valuation_res', description: 'valuation_res1' },
    { kind: 'plot', icon: 'plot', title: 'valuation_plot', description: 'valuation_plot1' },
  ],
  [
    { kind: 'land', icon: 'field', title: 'valuation_land', description: 'valuation_land1' },
    { kind: 'commercial', icon: 'store-alt', title: 'valuation_comm', description: 'valuation_comm1' },
  ],
] as const;

/** The entry to a new valuation: one card for each kind of property. */
export function ValuationType() {
  const { contactId } = useScreenParams('ValuationType');
  const { t } = useLanguageContext();
  const { isSmallPhone } = useThemeContext();
  const { user, isLogin, reloadUser } = useUserContext();
  const { activeLevel, country, setActiveTab } = useMapContext();
  const isSettled = useIsSettled(useIsFocused());

  useEffect(() => {
    if (isLogin) void reloadUser();
  }, [isLogin, reloadUser]);

  const { spacing, text } = useChooserSizes();
  const isHousingOnly = activeLevel === Levels.World || isIberian(country?.id);

  function open(kind: PropertyKind) {
    if (!user) return navigate('Login');
    setActiveTab({ label: 'Add Valuation', value: 'add_valuation' });
    openWizard(kind, { contactId });
  }

  return (
    <Layout
      scroll
      header={{ left: 'back', title: t.locale['Değerini Öğren'] }}
      contentContainerStyle={[styles.content, { padding: spacing.containerPadding, gap: spacing.rowGap }]}
    >
      {!isSmallPhone && (
        <Text size={text.description} style={sharedStyles.textAlignCenter}>
          {t.locale.valuation_credit_p}
        </Text>
      )}
      {rows.map((cards) => (
        <View
          key={cards[0].kind}
          style={[sharedStyles.flexDirectionRow, { gap: spacing.itemGap }, !isSettled && styles.untouchable]}
        >
          {cards.map(({ kind, icon, title, description }) => (
            <TypeCard
              key={kind}
              iconName={icon}
              label={t.locale[title]}
              description={t.locale[description]}
              isDisabled={isHousingOnly && kind !== 'housing'}
              onPress={() => open(kind)}
            />
          ))}
        </View>
      ))}
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, width: '100%', maxWidth: CHOOSER_WIDTH, alignSelf: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
