/*
 * Shows the note's editor with a save button over its corner. The text and its saving belong to
 * `note`, which comes from the parent; this component only tells it when editing begins, changes
 * and ends. Opening it reloads the property, and closing it ends the edit, so that text not yet
 * reported by the editor is still collected.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, RichTextEditor, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { Valuation } from '../useValuation';
import type { PropertyNote } from './useNote';

/**
 * The least height of the note's tab, as a share of the screen's. The space below the editor lets the page lift the
 * editor above the keyboard.
 */
const HEIGHT_SHARE = 0.7;

interface NotesProps {
  note: PropertyNote;
  reloadProperty: Valuation['reloadProperty'];
  onFocus: () => void;
}

export function Notes({ note, reloadProperty, onFocus }: NotesProps) {
  const { colors, windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const [isReady, setIsReady] = useState(false);
  // An empty note cannot be saved with the button.
  const isDisabled = note.isSaving || !note.text;
  const saveColor = isDisabled ? colors.textDisabled : colors.text;

  // Loads the property again, because another device may have changed the note.
  useEffect(() => void reloadProperty(), [reloadProperty]);

  // The effect event lets the cleanup call the `end` of the latest render while the effect has no
  // dependencies. With `note.end` as a dependency, the cleanup could run on a render and end the
  // edit while the user is still typing.
  const end = useEffectEvent(note.end);
  useEffect(() => () => end(), []);

  return (
    <View style={{ minHeight: windowHeight * HEIGHT_SHARE }}>
      <RichTextEditor
        ref={(handle) => note.attach(handle)}
        value={note.text}
        accessibilityLabel={t.locale.valuation_tab_notes}
        backgroundColor={colors.backgroundSecond}
        borderColor="transparent"
        onChange={note.edit}
        onFocus={() => {
          // Holds the shown text as an edit first, so that a reload which finishes from now on
          // does not replace it.
          note.begin();
          onFocus();
        }}
        onReady={() => setIsReady(true)}
      />
      {isReady && (
        <TouchableOpacity aria-label={t.locale.save} disabled={isDisabled} onPress={note.save} style={styles.save}>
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
  save: { position: 'absolute', top: 10, right: 15, flexDirection: 'row', alignItems: 'center', gap: 5, height: 24 },
});
