import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { ReadFailure, sharedStyles } from '@/components';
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
import { alertRecord, withoutStandIns } from './alertRecord';
import { type AlertDraft, draftOf } from './draft';
import { editedRegion, storedLevel, storedPolygon } from './region';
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
    const region = editedRegion(stored, readMap().polygonWKT);
    save(withoutStandIns(alertRecord(draft, region, user.information.id.value, Number(id)), stored, t));
  }

  function cover() {
    if (isBusy) return <ActivityIndicator size="small" color={colors.textLight} style={sharedStyles.flex1} />;
    // Empty steps would let the user overwrite the alert with nothing.
    return stored ? undefined : <ReadFailure onRetry={reading.reload} />;
  }

  return (
    <AlertWizard
      mode="edit"
      draft={draft}
      onChange={setEdited}
      savedPolygon={stored && storedPolygon(stored)}
      level={stored && storedLevel(stored)}
      isBusy={isBusy}
      cover={cover()}
      onFinish={update}
    />
  );
}
