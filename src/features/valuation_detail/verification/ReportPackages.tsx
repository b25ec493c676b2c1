import { StyleSheet } from 'react-native';
import { AnimatedTabBar, Layout, StableBlurView } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { ConfirmReport } from './ConfirmReport';

/** Checks a printed report by the QR code on it. */
export function ReportPackages() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Layout header={{ left: 'back', title: t.locale.valuation_and_report }}>
      <ConfirmReport />
      <StableBlurView style={styles.bar}>
        <AnimatedTabBar
          list={[{ label: t.locale.a_send_btn, value: 'information' }]}
          textColor={colors.tavorinRed}
          lineColor={colors.tavorinRed}
        />
      </StableBlurView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 50,
    justifyContent: 'flex-end',
    paddingHorizontal: 15,
  },
});
