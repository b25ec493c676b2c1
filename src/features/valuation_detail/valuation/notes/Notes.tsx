import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, RichTextEditor, type RichTextEditorHandle, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useRequest } from '@/core/requests';
import type { PropertyNote } from './useNote';

/** Of the window: room for the page to lift the editor above the keyboard. */
const HEIGHT_SHARE = 0.7;

interface NotesProps {
  note: PropertyNote;
  onFocus: () => void;
}

export function Notes({ note, onFocus }: NotesProps) {
  const { colors, windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const [isReady, setIsReady] = useState(false);
  const [hasBegun, setHasBegun] = useState(false);
  const editor = useRef<RichTextEditorHandle>(null);
  const isDisabled = note.isSaving || !note.text;
  const saveColor = isDisabled ? colors.textDisabled : colors.text;

  // A slow answer must not replace what is being typed.
  useRequest(note.refresh, { enabled: !hasBegun && !note.isEdited });

  const keepDraft = useEffectEvent((text: string | undefined) => text !== undefined && note.edit(text));
  useEffect(() => {
    const handle = editor.current;
    // The editor reports only after a pause in the typing, which leaving the tab may come before.
    return () => void keepDraft(handle?.getDraft());
  }, []);

  function begin() {
    setHasBegun(true);
    onFocus();
  }

  return (
    <View style={{ minHeight: windowHeight * HEIGHT_SHARE }}>
      <RichTextEditor
        ref={editor}
        value={note.text}
        accessibilityLabel={t.locale.valuation_tab_notes}
        backgroundColor={colors.backgroundSecond}
        borderColor="transparent"
        onChange={note.edit}
        onFocus={begin}
        onReady={() => setIsReady(true)}
        style={!isReady && styles.unready}
      />
      {isReady && (
        <TouchableOpacity
          aria-label={t.locale.save}
          disabled={isDisabled}
          onPress={() => note.save(editor.current?.getDraft() ?? note.text)}
          style={styles.save}
        >
          {note.isSaving ? <ActivityIndicator color={saveColor} /> : <Icon name="disk" size={16} color={saveColor} />}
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
