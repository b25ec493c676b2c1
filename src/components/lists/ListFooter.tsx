import { ActivityIndicator } from 'react-native';
import { useThemeContext } from '@/contexts';
import { sharedStyles } from '../styles/sharedStyles';

export function ListFooter() {
  const { colors } = useThemeContext();
  return (
    <ActivityIndicator
      testID="list-footer"
      size="small"
      color={colors.textLight}
      style={sharedStyles.marginVertical35}
    />
  );
}
