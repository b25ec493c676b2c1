import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button, sharedStyles, Text, View } from '@/components';
import {
  type MapNavigation,
  useLanguageContext,
  useMapNavigation,
  useMapReader,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import type { ReceivedAlert } from '@/core/records/alert';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { type AlertId, fetchAlert } from '../api';
import { AlertWizard } from './AlertWizard';
import { alertRecord } from './alertRecord';
import { type AlertDraft, draftOf } from './draft';
import { editedRegion, storedPolygon } from './region';
import { useAlertSave } from './useAlertSave';

function showRegion({ Lat, Lon, Datalevel, ...alert }: ReceivedAlert, map: MapNavigation) {
  const [latitude, longitude] = [Number.parseFloat(String(Lat)), Number.parseFloat(String(Lon))];
  if (latitude && longitude) return map.goToPoint({ latitude, longitude });

  const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = alert;
  const level = Object.values(Levels).find((known) => known === Datalevel);
  return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
}

export function AlertEdit() {
  const { id } = useScreenParams('AlertEdit');
  // Nothing that was edited may be saved under another alert's id.
  return <Editor key={id} id={id} />;
}

function Editor({ id }: { id: AlertId }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { user } = useUserContext();
  const map = useMapNavigation();
  const readMap = useMapReader();
  const { isSaving, save } = useAlertSave();
  const [edited, setEdited] = useState<AlertDraft>();

  const { data: stored, ...reading } = useRequest(
    async (signal) => {
      const alert = await fetchAlert(id, signal);
      if (alert) await showRegion(alert, map);
      return alert;
    },
    { onError: (error) => console.error('Failed to load alert details:', error) },
  );
  const draft = edited ?? draftOf(stored ?? {}, t);
  const isBusy = reading.isLoading || reading.isRefreshing || isSaving;

  function update() {
    if (!stored || !user) return;
    save(alertRecord(draft, editedRegion(stored, readMap().polygonWKT), user.information.id.value, Number(id)));
  }

  function cover() {
    if (isBusy) return <ActivityIndicator size="small" color={colors.textLight} style={sharedStyles.flex1} />;
    return stored ? undefined : <FailedRead onRetry={reading.reload} />;
  }

  return (
    <AlertWizard
      mode="edit"
      draft={draft}
      onChange={setEdited}
      savedPolygon={stored && storedPolygon(stored)}
      level={stored?.Datalevel}
      isBusy={isBusy}
      cover={cover()}
      onFinish={update}
    />
  );
}

/** Empty steps would let the user overwrite the alert with nothing. */
function FailedRead({ onRetry }: { onRetry: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={styles.failure}>
      <Text color={colors.textLight} style={styles.message}>
        {t.locale.support_error}
      </Text>
      <Button variant="tertiary" onPress={onRetry} style={styles.retry}>
        {t.locale.try_again}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  message: { textAlign: 'center' },
  retry: { maxWidth: 240 },
});
