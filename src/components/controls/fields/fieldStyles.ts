import { StyleSheet } from 'react-native';
import { fontFamilies } from '../../styles/fonts';

export const FIELD_HEIGHT = 44;

/** The styles that text, number and select fields share. */
export const fieldStyles = StyleSheet.create({
  column: { gap: 8, marginBottom: 4 },
  label: { marginBottom: 2 },
  box: { flexDirection: 'row', alignItems: 'center', minHeight: FIELD_HEIGHT, borderRadius: 12, borderWidth: 0.6 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 16,
    paddingVertical: 0,
    fontFamily: fontFamilies.regular,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
