import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { ReadFailure, sharedStyles } from '@/components';
import {
  isSamePlace,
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
import { storeBreadcrumbs } from '@/services/geography';
import { type AlertId, fetchAlert } from '../api';
import { AlertWizard } from './AlertWizard';
import { alertRecord, withoutStandIns } from './alertRecord';
import { type AlertDraft, draftAfter, draftOf } from './draft';
import { changedPolygon, editedRegion, storedLevel, storedPolygon } from './region';
import { useAlertSave } from './useAlertSave';

function showRegion({ Lat, Lon, Datalevel, ...alert }: ReceivedAlert, map: MapNavigation) {
  const [latitude, longitude] = [Number.parseFloat(String(Lat)), Number.parseFloat(String(Lon))];
  if (latitude && longitude) return map.goToPoint({ latitude, longitude });

  const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = alert;
  const level = Object.values(Levels).find((known) => known === Datalevel);
  return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
}

/**
 * Returns a function that moves the shared map to an alert. When the editor closes, the map goes back to where it was,
 * unless the user or another screen has moved it since. Another alert's editor that was opened over this one doesn't
 * count, because it puts the map back when it closes.
 */
function useMapVisit() {
  const map = useMapNavigation();
  const readMap = useMapReader();
  const [leave, setLeave] = useState<() => void>();
  useEffect(() => leave, [leave]);

  return async (alert: ReceivedAlert, signal: AbortSignal) => {
    const start = readMap();
    if ((await showRegion(alert, map)) !== 'arrived' || start.breadcrumbs.length === 0) return;
    const place = readMap().breadcrumbs.at(-1);
    function putBack() {
      const { breadcrumbs, isLoading, polygonsLoaded } = readMap();
      if (isLoading || !polygonsLoaded || !isSamePlace(breadcrumbs.at(-1), place)) return;
      map.showAgain(start);
      void storeBreadcrumbs(start.breadcrumbs);
    }
    // The editor may have closed while the map was on its way.
    if (signal.aborted) putBack();
    else setLeave(() => putBack);
  };
}

export function AlertEdit() {
  const { id } = useScreenParams('AlertEdit');
  // Another alert gets a new editor, so that no edit is saved under the wrong id.
  return <Editor key={id} id={id} />;
}

function Editor({ id }: { id: AlertId }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { user } = useUserContext();
  const visit = useMapVisit();
  const { isSaving, save } = useAlertSave();
  const [edited, setEdited] = useState<AlertDraft>();
  const [polygon, setPolygon] = useState<string>();

  const { data: stored, ...reading } = useRequest(
    async (signal) => {
      const alert = await fetchAlert(id, signal);
      if (alert) await visit(alert, signal);
      return alert;
    },
    { onError: (error) => console.error('Failed to load alert details:', error) },
  );
  const opened = draftOf(stored ?? {}, t);
  const draft = edited ?? opened;
  const isBusy = reading.isLoading || reading.isRefreshing || isSaving;

  /** An update replaces the whole alert, which another device may have changed since it was opened here. */
  async function updated(UserId: string) {
    const latest = await fetchAlert(id);
    if (!latest) throw new Error('The alert could not be read.');
    const changed = draftAfter(draftOf(latest, t), opened, draft);
    const region = editedRegion(latest, changedPolygon(stored ?? {}, polygon));
    return withoutStandIns(alertRecord(changed, region, UserId, Number(id)), latest, t);
  }

  function update() {
    if (stored && user) save(() => updated(user.information.id.value));
  }

  function cover() {
    if (isBusy) return <ActivityIndicator size="small" color={colors.textLight} style={sharedStyles.flex1} />;
    // Shows the failure in place of the steps. With empty steps the user could overwrite the alert with nothing.
    return stored ? undefined : <ReadFailure onRetry={reading.reload} />;
  }

  return (
    <AlertWizard
      mode="edit"
      draft={draft}
      onChange={setEdited}
      countryId={stored?.CountryId ?? undefined}
      savedPolygon={stored && storedPolygon(stored)}
      level={stored && storedLevel(stored)}
      isBusy={isBusy}
      cover={cover()}
      onLocate={setPolygon}
      onFinish={update}
    />
  );
}
