import { CheckBox, Filter, SearchInput, sharedStyles } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import { type ContactDirectory, ContactList, useContactDirectory } from '@/features/contacts';
import type { ContactChoices } from './choices';
import { directoryFilters } from './contactFilter';
import { ControlsRow, FOLDING_ROW_HEIGHT, StickyHeader } from './StickyHeader';
import { SynchronizeButton } from './SynchronizeButton';
import { useHubScroll } from './useHubScroll';

interface ControlsProps {
  choices: ContactChoices;
  directory: ContactDirectory;
}

export function ContactsTab({ choices }: { choices: ContactChoices }) {
  const { t } = useLanguageContext();
  const { isAuthorized } = useContactsContext();
  const filters = directoryFilters(choices.filter, t);
  const directory = useContactDirectory({ ...filters, searchText: choices.search.text }, choices.isFollowSyncOn);
  const hasControls = isAuthorized && !directory.isSaving;
  const scroll = useHubScroll(hasControls ? FOLDING_ROW_HEIGHT : 0);

  return (
    <>
      <StickyHeader>
        {hasControls && (
          <ControlsRow isFixed={choices.isFollowSyncOn}>
            <Controls choices={choices} directory={directory} />
          </ControlsRow>
        )}
      </StickyHeader>
      <ContactList directory={directory} {...scroll} />
    </>
  );
}

function Controls(props: ControlsProps) {
  const { notificationFilterId } = useContactsContext();

  if (notificationFilterId !== null) return <RemoveFilterButton {...props} />;
  return props.choices.isFollowSyncOn ? <FollowSyncControls {...props} /> : <SearchControls {...props} />;
}

function SearchControls({ choices, directory: { isLoading } }: ControlsProps) {
  const { t } = useLanguageContext();
  const { isServerDataKnown, serverDataFailed } = useContactsContext();
  const { search, filter, setFilter, setIsFollowSyncOn } = choices;

  return (
    <>
      <SearchInput
        value={search.typed}
        onChangeText={search.type}
        editable={!isLoading}
        containerStyle={sharedStyles.flex1}
      />
      <SynchronizeButton
        title={t.locale.assist_follow}
        icon="check-double"
        tone="neutral"
        disabled={isLoading || serverDataFailed || !isServerDataKnown}
        onPress={() => setIsFollowSyncOn(true)}
      />
      <Filter options={filter} setOptions={setFilter} sort={false} isDisable={isLoading} />
    </>
  );
}

function FollowSyncControls({ choices: { setIsFollowSyncOn }, directory }: ControlsProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLoading, isAllFollowed, refreshSelections, revertChanges, onSave } = directory;

  function cancel() {
    revertChanges();
    setIsFollowSyncOn(false);
  }

  async function save() {
    if (await onSave()) setIsFollowSyncOn(false);
  }

  return (
    <>
      <CheckBox
        label={t.locale.select_all}
        iconColor={colors.tavorinBlue}
        state={isAllFollowed}
        stateFunc={refreshSelections}
        disabled={isLoading}
        containerStyle={sharedStyles.flex1}
      />
      <SynchronizeButton
        isBare
        title={t.locale.cancel}
        icon="close"
        tone="negative"
        disabled={isLoading}
        onPress={cancel}
      />
      <SynchronizeButton
        isBare
        title={t.locale.save}
        icon="check"
        tone="positive"
        disabled={isLoading}
        onPress={save}
      />
    </>
  );
}

function RemoveFilterButton({ choices, directory }: ControlsProps) {
  const { t } = useLanguageContext();
  const { setNotificationFilterId } = useContactsContext();

  function remove() {
    setNotificationFilterId(null);
    choices.resetFilter();
  }

  return (
    <SynchronizeButton
      title={t.locale.remove_filter}
      icon="close"
      tone="negative"
      disabled={directory.isLoading}
      onPress={remove}
    />
  );
}
