import { View } from 'react-native';
import { Text } from '../primitives/Text';
import { sharedStyles } from '../styles/sharedStyles';

/** @public */
export function ListEmpty({ label }: { label: string }) {
  return (
    <View style={sharedStyles.centerScreen}>
      <Text>{label}</Text>
    </View>
  );
}
