/*
 * Styles for a main screen's header and its floating add button. Several parts take their height
 * as a percentage, and no entry sets one in points, so the header's height has to come from the
 * component.
 */
import { StyleSheet } from 'react-native';

/**
 * The image's radius of 22 gives a full circle up to 44 points.
 */
export const mainScreenStyles = StyleSheet.create({
  headerContainer: { flexDirection: 'row', alignItems: 'center' },
  headerUserImageContainer: { height: '100%', justifyContent: 'center', position: 'relative' },
  headerLeftSideContentContainer: { height: '100%', justifyContent: 'center' },
  headerUserImage: { height: '100%', width: '100%', borderRadius: 22 },
  headerTitle: { flex: 1, textAlign: 'left', marginLeft: 10 },
  headerIconContainer: { height: '100%', justifyContent: 'center', padding: 10 },
  headerSearchContainer: { paddingHorizontal: 10, overflow: 'hidden' },
  addButtonContainer: { position: 'absolute', right: 10, borderRadius: 30 },
});
