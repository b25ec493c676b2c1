/*
 * Looks up the coordinate of an event's written location and shows the result, with a button that
 * opens the place on a map site. The request goes through `geocodeLocation`, whose null means that
 * nothing was found. While it runs, only the heading and the disabled button are shown, and
 * afterwards either the map or the plain text joins them.
 */
import { StyleSheet } from 'react-native';
import { Button, Icon, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { withQuery } from '@/core/http';
import { safeOpenURL } from '@/core/links';
import { useRequest } from '@/core/requests';
import { settings } from '@/core/settings';
import { VisualMaps } from '@/features/map';
import { SectionTitle } from '../SectionTitle';
import { geocodeLocation } from './api';

/** Shows the event's place on a map or, if the place cannot be found, as text. */
export function LocationSection({ location }: { location: string }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { countryId } = useUserContext();
  // The language and the country accompany the address in the lookup. An error is only logged; the
  // user then sees the written location, just as when nothing is found.
  const { data: coordinate, isLoading } = useRequest(
    (signal) => geocodeLocation({ address: location, language: language.code, countryId }, signal),
    { key: location, onError: (error) => console.error('📍 EventViewer: Error geocoding location:', error) },
  );

  // The box with the text waits for the end of loading, or it would flash before each map. The
  // button searches for the written location, not the coordinate, so it is of use even when the
  // lookup finds nothing.
  return (
    <View style={sharedStyles.gap10}>
      <SectionTitle
        icon="location"
        title={isLoading ? `${t.locale.location} (${t.locale.loading})` : t.locale.location}
      />
      {coordinate && (
        <VisualMaps
          marker={{ coordinate }}
          mapType="standard"
          disableZoomControls
          minCameraDistance={200}
          style={styles.map}
        />
      )}
      {!coordinate && !isLoading && (
        <View backgroundColor={colors.backgroundSecond} style={styles.box}>
          <Icon name="ammenities" color={colors.textLight} />
          <Text style={sharedStyles.flex1}>{location}</Text>
        </View>
      )}
      <Button
        fill="outline"
        icon="navigation"
        disabled={isLoading}
        onPress={() => safeOpenURL(t, withQuery(`${settings.mapSiteUrl}/`, { q: location }), colors)}
      >
        {isLoading ? t.locale.loading : t.locale.go_to_location}
      </Button>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the map to the rounded corners.
 */
const styles = StyleSheet.create({
  map: { height: 200, borderRadius: 12, overflow: 'hidden' },
  box: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16, borderRadius: 12 },
});
