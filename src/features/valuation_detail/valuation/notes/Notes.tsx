import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, RichTextEditor, type RichTextEditorHandle, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useRequest, useWrite } from '@/core/requests';
import { fetchProperty, saveNote } from '../api';
import type { Valuation } from '../useValuation';

/** Of the window: room for the page to lift the editor above the keyboard. */
const HEIGHT_SHARE = 0.7;

interface NotesProps {
  valuation: Valuation;
  propertyId: number;
  onFocus: () => void;
}

/** The owner's note on the property. */
export function Notes({ valuation: { note, setNote, changeProperty }, propertyId, onFocus }: NotesProps) {
  const { colors, windowHeight } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [isReady, setIsReady] = useState(false);
  const [hasBegun, setHasBegun] = useState(false);
  const editor = useRef<RichTextEditorHandle>(null);
  const saving = useWrite();
  const isDisabled = saving.isBusy || !note;
  const saveColor = isDisabled ? colors.textDisabled : colors.text;

  useRequest((signal) => fetchProperty(propertyId, signal), {
    // A slow answer must not replace what is being typed.
    enabled: !hasBegun,
    onSuccess: ({ Note }) => setNote(Note ?? ''),
  });

  function save() {
    const text = editor.current?.getDraft() ?? note;
    const write = async () => {
      await saveNote({ note: text, propertyId }, language);
      // Also when the tab has been left meanwhile.
      changeProperty({ Note: text });
      showMessage({ message: t.locale.account_success, type: 'success' });
    };
    void saving.run(write, { logLine: 'Error saving note:', failureMessage: t.locale.error });
  }

  function begin() {
    setHasBegun(true);
    onFocus();
  }

  return (
    <View style={{ minHeight: windowHeight * HEIGHT_SHARE }}>
      <RichTextEditor
        ref={editor}
        value={note}
        accessibilityLabel={t.locale.valuation_tab_notes}
        backgroundColor={colors.backgroundSecond}
        borderColor="transparent"
        onChange={setNote}
        onFocus={begin}
        onReady={() => setIsReady(true)}
        style={!isReady && styles.unready}
      />
      {isReady && (
        <TouchableOpacity aria-label={t.locale.save} disabled={isDisabled} onPress={save} style={styles.save}>
          {saving.isBusy ? <ActivityIndicator color={saveColor} /> : <Icon name="disk" size={16} color={saveColor} />}
          <Text weight="semiBold" color={saveColor}>
            {t.locale.save}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  unready: { height: 0 },
  save: { position: 'absolute', top: 10, right: 15, flexDirection: 'row', alignItems: 'center', gap: 5, height: 24 },
});
