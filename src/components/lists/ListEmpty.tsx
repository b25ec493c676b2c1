import { View } from 'react-native';
import { Text } from '../primitives/Text';
import { sharedStyles } from '../styles/sharedStyles';

export function ListEmpty({ label }: { label: string }) {
  return (
    <View style={sharedStyles.centerScreen}>
      <Text>{label}</Text>
    </View>
  );
}
