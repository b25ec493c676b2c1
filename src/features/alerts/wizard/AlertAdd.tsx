import { useState } from 'react';
import { useContactsContext, useMapContext, useMapReader, useUserContext } from '@/contexts';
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
  const readMap = useMapReader();
  const [draft, setDraft] = useNewDraft(useScreenParams('AlertAdd').contactId);
  const takenNames = useTakenNames();
  const { isSaving, save } = useAlertSave();

  function create() {
    if (!user) return;
    save(alertRecord(draft, regionOnMap(readMap()), user.information.id.value), () => {
      void addEventTools('alarm_set', userParameters(user));
      if (draft.contactIds.length > 0) updateContactAlertCount(draft.contactIds, true);
    });
  }

  return (
    <AlertWizard
      mode="add"
      draft={draft}
      onChange={setDraft}
      level={activeLevel}
      isBusy={isSaving}
      takenNames={takenNames}
      onFinish={create}
    />
  );
}

/** The name follows the map's place. The contact that the alert was started for is linked once, and may be removed. */
function useNewDraft(contactId: number | undefined): [AlertDraft, (draft: AlertDraft) => void] {
  const { name: placeName } = useMapContext();
  const { serverData } = useContactsContext();
  const [draft, setDraft] = useState(newDraft);
  const [namedAfter, setNamedAfter] = useState<string>();
  const [isContactOffered, setIsContactOffered] = useState(false);

  if (placeName !== namedAfter) {
    setNamedAfter(placeName);
    if (placeName) setDraft((held) => ({ ...held, name: placeName }));
  }

  // The contacts may still be loading when the wizard opens.
  const startedFor = serverData.find(({ Id }) => contactId !== undefined && String(Id) === String(contactId));
  if (startedFor && !isContactOffered) {
    setIsContactOffered(true);
    setDraft((held) => (held.contactIds.length > 0 ? held : { ...held, contactIds: [startedFor.Id] }));
  }

  return [draft, setDraft];
}

/** Of the user's alerts in the country that the wizard opened in. The service refuses the other duplicates. */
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
