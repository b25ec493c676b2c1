import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, sharedStyles, View } from '@/components';
import { useThemeContext } from '@/contexts';
import { Maps } from '@/features/map/main/Maps';
import { Search } from '@/features/search';

/** The first step of every wizard, where the property's point is searched for or pressed on the map. */
export function Location({ children }: PropsWithChildren) {
  const { colors } = useThemeContext();

  return (
    <View style={sharedStyles.flex1}>
      <View backgroundColor={colors.header} style={styles.controls}>
        <Search isValuation />
        {children}
      </View>
      <Divider />
      <Maps showMarkers={false} isBreadcrumbs={false} isColorRange={false} isRadius={false} hasFooter />
    </View>
  );
}

const styles = StyleSheet.create({ controls: { paddingHorizontal: 16, paddingBottom: 12, gap: 8 } });
