/*
 * Stands in for the header and the cards while the first list loads; `length` is the number of
 * card shapes.
 */
import { View } from 'react-native';
import { ShimmerBar, ShimmerPlaceholder, sharedStyles } from '@/components';

export function RequestsPlaceholder({ length }: { length: number }) {
  return (
    <View style={sharedStyles.gap10}>
      <ShimmerBar width="50%" height={25} radius={10} />
      <ShimmerPlaceholder theme="transparent" radius={16} height={300} width="100%" length={length} />
    </View>
  );
}
