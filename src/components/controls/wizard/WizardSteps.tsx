import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { View } from '../../primitives/View';
import { Steps, type StepsProps } from '../indicators/Steps';

/** The wizard's steps, in a band that looks like a part of the screen's header. */
export function WizardSteps(props: StepsProps) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.header} style={styles.band}>
      <Steps {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ band: { paddingTop: 4, paddingBottom: 10, paddingHorizontal: 8 } });
