import { useState } from 'react';
import { useContactsContext, useMapContext, useMapReader, useNamedPoint, useUserContext } from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import { useScreenParams } from '@/core/navigation';
import { Countries, Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { fetchAlerts } from '../api';
import { AlertWizard } from './AlertWizard';
import { alertRecord } from './alertRecord';
import { type AlertDraft, newDraft } from './draft';
import { regionOnMap } from './region';
import { useAlertSave } from './useAlertSave';

export function AlertAdd() {
  const { user } = useUserContext();
  const { activeLevel } = useMapContext();
  const { updateContactAlertCount } = useContactsContext();
  const { place, choosePlace } = useChosenPlace();
  const [draft, setDraft] = useNewDraft(place?.point?.name, useScreenParams('AlertAdd').contactId);
  const takenNames = useTakenNames();
  const { isSaving, save } = useAlertSave();

  function create() {
    if (!user || !place) return;
    const alert = alertRecord(draft, regionOnMap(place), user.information.id.value);
    save(async () => alert, {
      logLine: 'Failed to create alert:',
      onSaved() {
        void addEventTools('alarm_set', userParameters(user));
        if (draft.contactIds.length > 0) updateContactAlertCount(draft.contactIds, true);
      },
    });
  }

  return (
    <AlertWizard
      mode="add"
      draft={draft}
      onChange={setDraft}
      level={activeLevel}
      countryId={place?.country?.id}
      unnamedPoint={place?.point && place.point.name === undefined ? JSON.stringify(place.point.coordinate) : undefined}
      onLocate={choosePlace}
      isBusy={isSaving}
      takenNames={takenNames}
      onFinish={create}
    />
  );
}

/** The place that the map showed as the user left the first step. Other screens may move the map after that. */
function useChosenPlace() {
  const readMap = useMapReader();
  const [chosen, setChosen] = useState<ReturnType<typeof readMap>>();
  const point = useNamedPoint(chosen?.breadcrumbs);

  const choosePlace = (polygonWKT: string | undefined) => setChosen({ ...readMap(), polygonWKT });
  return { place: chosen && { ...chosen, point }, choosePlace };
}

/**
 * The new alert. It has the place's name until the user types another. The contact for whom the wizard was opened is
 * linked as soon as the contacts are loaded, unless the user has already linked another one. If the user removes the
 * contact, it is not linked again.
 */
function useNewDraft(placeName = '', contactId: number | undefined): [AlertDraft, (draft: AlertDraft) => void] {
  const { serverData } = useContactsContext();
  const [chosen, setChosen] = useState(newDraft);
  const [typedName, setTypedName] = useState<string>();
  const [isContactOffered, setIsContactOffered] = useState(false);
  const draft = { ...chosen, name: typedName ?? placeName };

  // The contacts may still be loading when the wizard opens.
  const startedFor = serverData.find(({ Id }) => contactId !== undefined && String(Id) === String(contactId));
  if (startedFor && !isContactOffered) {
    setIsContactOffered(true);
    setChosen((held) => (held.contactIds.length > 0 ? held : { ...held, contactIds: [startedFor.Id] }));
  }

  function change(next: AlertDraft) {
    setChosen(next);
    if (next.name !== draft.name) setTypedName(next.name);
  }
  return [draft, change];
}

/** The user's alert names in the country that the wizard opened in. The service itself refuses any other duplicate. */
function useTakenNames() {
  const UserId = useUserContext().user?.information.id.value;
  const readMap = useMapReader();

  const { data } = useRequest(
    (signal) => {
      const { country, radius } = readMap();
      const ids = { CityId: 0, CountryId: country?.id ?? Countries.Turkey, CountyId: 0, DistrictId: 0 };
      return fetchAlerts({ Level: Levels.Country, UserId, ...ids, Radius: radius }, { signal });
    },
    { enabled: UserId !== undefined },
  );
  return data?.flatMap(({ Name }) => Name ?? []);
}
