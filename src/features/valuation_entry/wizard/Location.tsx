import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, sharedStyles, View } from '@/components';
import { useThemeContext } from '@/contexts';
import { Maps } from '@/features/map';
import { Search } from '@/features/search';

/** The first step of every wizard, where the property's point is searched for or pressed on the map. */
export function Location({ children }: PropsWithChildren) {
  const { colors } = useThemeContext();

  return (
    <View style={sharedStyles.flex1}>
      <View backgroundColor={colors.header}>
        <Search isValuation />
        <View style={styles.fields}>{children}</View>
      </View>
      <Divider />
      <Maps showMarkers={false} isBreadcrumbs={false} isColorRange={false} isRadius={false} hasFooter />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 10, paddingBottom: 8, gap: 7 } });
