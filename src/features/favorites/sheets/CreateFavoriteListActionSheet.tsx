import { useRef, useState } from 'react';
import { type TextInput as NativeInput, StyleSheet, View } from 'react-native';
import { ActionSheetHeader, Sheet, Text, TextInput } from '@/components';
import { useFavoritesContext, useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { FavoriteList } from '@/core/records/favorite';
import { useWrite } from '@/core/requests';
import { useOpeningFocus } from '@/platform/useOpeningFocus';

const LONGEST_NAME = 50;

interface NameFormProps {
  /** The list to rename. Without one the sheet creates a list. */
  list?: FavoriteList;
  onClose: () => void;
}

interface CreateFavoriteListActionSheetProps extends NameFormProps {
  visible: boolean;
  onClosed?: () => void;
}

export function CreateFavoriteListActionSheet({ visible, onClosed, ...props }: CreateFavoriteListActionSheetProps) {
  const { t } = useLanguageContext();
  const title = props.list ? t.locale.edit_list : t.locale.create_new_list;

  return (
    <Sheet visible={visible} label={title} onClose={props.onClose} onClosed={onClosed}>
      <NameForm title={title} {...props} />
    </Sheet>
  );
}

/**
 * Mounted anew each time the sheet opens, so that a late answer to an earlier form neither closes nor locks this one.
 */
function NameForm({ title, list, onClose }: NameFormProps & { title: string }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { favoriteListSummary, loading, createFavoriteList, updateFavoriteListName } = useFavoritesContext();
  const [text, setText] = useState(list?.name ?? '');
  const saving = useWrite();
  const field = useRef<NativeInput>(null);
  const autoFocus = useOpeningFocus(() => field.current?.focus());

  const name = text.trim();
  const isDuplicate = favoriteListSummary?.Result.some(
    (other) => other.id !== list?.id && other.name.toLowerCase() === name.toLowerCase(),
  );

  function save() {
    if (saving.isBusy) return;
    if (!name || isDuplicate) {
      showMessage({ message: name ? t.locale.list_name_already_exists : t.locale.enter_list_name, type: 'danger' });
      return;
    }
    void saving.run(() => (list ? updateFavoriteListName(list.id, name) : createFavoriteList(name)), {
      onDone: (isSaved) => isSaved && onClose(),
    });
  }

  return (
    <>
      <ActionSheetHeader
        multiSelect
        title={title}
        handleClose={onClose}
        handleConfirm={save}
        canConfirm={!!name && !isDuplicate}
        isLoading={saving.isBusy || loading}
      />
      <View style={styles.body}>
        <TextInput
          isRequired
          innerRef={field}
          autoFocus={autoFocus}
          label={t.locale.list_name}
          placeholder={t.locale.enter_list_name}
          value={text}
          onChangeText={setText}
          maxLength={LONGEST_NAME}
          returnKeyType="done"
          onSubmitEditing={save}
        />
        <Text size={12} color={colors.textLight} style={styles.counter}>
          {`${text.length}/${LONGEST_NAME} ${t.locale.character_count}`}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ body: { padding: 20, gap: 8 }, counter: { textAlign: 'right' } });
