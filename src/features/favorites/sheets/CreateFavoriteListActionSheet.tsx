import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionSheetHeader, Sheet, Text, TextInput } from '@/components';
import { useFavoritesContext, useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { FavoriteList } from '@/core/records/favorite';
import { useWrite } from '@/core/requests';

const LONGEST_NAME = 50;

interface CreateFavoriteListActionSheetProps {
  visible: boolean;
  /** The list to rename. Without one the sheet creates a list. */
  list?: FavoriteList;
  onClose: () => void;
  onClosed?: () => void;
}

export function CreateFavoriteListActionSheet({
  visible,
  list,
  onClose,
  onClosed,
}: CreateFavoriteListActionSheetProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { favoriteListSummary, loading, createFavoriteList, updateFavoriteListName } = useFavoritesContext();
  const [typed, setTyped] = useState<string>();
  const saving = useWrite();

  const text = typed ?? list?.name ?? '';
  const name = text.trim();
  const isDuplicate = favoriteListSummary?.Result.some(
    (other) => other.id !== list?.id && other.name.toLowerCase() === name.toLowerCase(),
  );
  const isBusy = saving.isBusy || loading;
  const title = list ? t.locale.edit_list : t.locale.create_new_list;

  async function save() {
    if (saving.isBusy) return;
    if (!name || isDuplicate) {
      showMessage({ message: name ? t.locale.list_name_already_exists : t.locale.enter_list_name, type: 'danger' });
      return;
    }
    await saving.run(() => (list ? updateFavoriteListName(list.id, name) : createFavoriteList(name)), {
      onDone: (isSaved) => isSaved && onClose(),
    });
  }

  function finishClosing() {
    setTyped(undefined);
    onClosed?.();
  }

  return (
    <Sheet
      visible={visible}
      label={title}
      onClose={onClose}
      onClosed={finishClosing}
      contentStyle={styles.body}
      header={
        <ActionSheetHeader
          multiSelect
          title={title}
          handleClose={onClose}
          handleConfirm={save}
          canConfirm={!!name && !isDuplicate}
          isLoading={isBusy}
        />
      }
    >
      <TextInput
        isRequired
        autoFocus
        label={t.locale.list_name}
        placeholder={t.locale.enter_list_name}
        value={text}
        onChangeText={setTyped}
        maxLength={LONGEST_NAME}
        returnKeyType="done"
        onSubmitEditing={save}
      />
      <Text size={12} color={colors.textLight} style={styles.counter}>
        {`${text.length}/${LONGEST_NAME} ${t.locale.character_count}`}
      </Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({ body: { padding: 20, gap: 8 }, counter: { textAlign: 'right' } });
