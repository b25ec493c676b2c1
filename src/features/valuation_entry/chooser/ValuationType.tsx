import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layout, sharedStyles, Text } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate, useScreenParams } from '@/core/navigation';
import { isIberian } from '@/core/options';
import { Levels } from '@/core/reference';
import { TypeCard } from './TypeCard';
import { CHOOSER_WIDTH, useChooserSizes } from './useChooserSizes';

const rows = [
  [
    { screen: 'ValuationAddHousing', icon: 'projects', title: 'valuation_res', description: 'valuation_res1' },
    { screen: 'ValuationAddPlot', icon: 'plot', title: 'valuation_plot', description: 'valuation_plot1' },
  ],
  [
    { screen: 'ValuationAddLand', icon: 'field', title: 'valuation_land', description: 'valuation_land1' },
    { screen: 'ValuationAddCommercial', icon: 'store-alt', title: 'valuation_comm', description: 'valuation_comm1' },
  ],
] as const;

type WizardScreen = (typeof rows)[number][number]['screen'];

/** The entry to a new valuation: one card for each kind of property. */
export function ValuationType() {
  const { contactId } = useScreenParams('ValuationType');
  const { t } = useLanguageContext();
  const { isSmallPhone } = useThemeContext();
  const { user, isLogin, reloadUser } = useUserContext();
  const { activeLevel, country, setActiveTab } = useMapContext();

  useEffect(() => {
    if (isLogin) void reloadUser();
  }, [isLogin, reloadUser]);

  const { spacing, text } = useChooserSizes();
  const isHousingOnly = activeLevel === Levels.World || isIberian(country?.id);

  function openWizard(screen: WizardScreen) {
    if (!user) return navigate('Login');
    setActiveTab({ label: 'Add Valuation', value: 'add_valuation' });
    navigate(screen, { contactId });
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
        <View key={cards[0].screen} style={[sharedStyles.flexDirectionRow, { gap: spacing.itemGap }]}>
          {cards.map(({ screen, icon, title, description }) => (
            <TypeCard
              key={screen}
              iconName={icon}
              label={t.locale[title]}
              description={t.locale[description]}
              isDisabled={isHousingOnly && screen !== 'ValuationAddHousing'}
              onPress={() => openWizard(screen)}
            />
          ))}
        </View>
      ))}
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, width: '100%', maxWidth: CHOOSER_WIDTH, alignSelf: 'center', justifyContent: 'center' },
});
