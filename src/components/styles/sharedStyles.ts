/*
 * Collects styles that components share: small ones named after their property and value, where
 * `2_5` means 2.5, and larger ones for whole containers. Components can combine them in a style
 * array, in which later entries win. Entries that have to stay alike are built from the constants
 * at the top.
 */
import { StyleSheet } from 'react-native';

/**
 * `as const` keeps values such as `'50%'` as literals. As plain strings they wouldn't fit the
 * style types. Both swipe sides use this same object, so a change affects left and right.
 */
const swipeWrapper = { borderRadius: 12, paddingHorizontal: 20, width: '50%', marginBottom: 12 } as const;
const swipeContent = {
  flexDirection: 'row',
  justifyContent: 'center',
  alignItems: 'center',
  height: '100%',
  gap: 5,
} as const;
/**
 * Being absolute, this row takes no room, and the content beneath it has to leave space itself. It
 * sets no `top` or `left`.
 */
const stickyRow = {
  position: 'absolute',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-start',
} as const;

/**
 * In `settingsPage`, `paddingBottom` wins over `padding` because it is more specific. At a width
 * of 1000 points the page takes 720 and is centred with 140 on each side, while a phone gets the
 * full width. The negative side margins of `blurViewContainer` let it stretch 12 points past its
 * parent's content on both sides, for example from 366 to 390.
 */
export const sharedStyles = StyleSheet.create({
  flexDirectionRow: { flexDirection: 'row' },
  alignItemsCenter: { alignItems: 'center' },
  textAlignCenter: { textAlign: 'center' },
  textAlignRight: { textAlign: 'right' },
  flex0: { flex: 0 },
  flex1: { flex: 1 },
  flexGrow1: { flexGrow: 1 },
  padding10: { padding: 10 },
  padding20: { padding: 20 },
  paddingTop0: { paddingTop: 0 },
  paddingTop20: { paddingTop: 20 },
  paddingHorizontal2_5: { paddingHorizontal: 2.5 },
  paddingHorizontal10: { paddingHorizontal: 10 },
  paddingHorizontal20: { paddingHorizontal: 20 },
  paddingVertical10: { paddingVertical: 10 },
  paddingBottom10: { paddingBottom: 10 },
  paddingBottom40: { paddingBottom: 40 },
  marginVertical5: { marginVertical: 5 },
  marginVertical10: { marginVertical: 10 },
  marginVertical35: { marginVertical: 35 },
  marginHorizontal10: { marginHorizontal: 10 },
  marginLeft15: { marginLeft: 15 },
  marginTop2_5: { marginTop: 2.5 },
  marginTop10: { marginTop: 10 },
  marginBottom10: { marginBottom: 10 },
  marginBottom15: { marginBottom: 15 },
  marginBottom20: { marginBottom: 20 },
  marginRight5: { marginRight: 5 },
  gap5: { gap: 5 },
  gap10: { gap: 10 },
  gap15: { gap: 15 },
  gap20: { gap: 20 },

  pageContainer: { padding: 20, gap: 20 },
  /** On a tablet, the page stays narrow enough to read. */
  settingsPage: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 20, padding: 20, paddingBottom: 50 },
  logoutPageContainer: { padding: 15, gap: 20 },
  widthFull: { width: '100%' },
  labelContainer: { marginBottom: 5 },
  checkBoxContainer: { gap: 10 },
  centerScreen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animationLoaderContainer: { borderRadius: 12, width: '100%' },
  animationLoaderModalContainer: { marginTop: 5, borderRadius: 12, width: '100%' },
  bottomDetailContainer: { padding: 10, paddingTop: 5, gap: 10 },

  blurViewContainer: { paddingTop: 5, marginTop: -10, marginLeft: -12, marginRight: -12, marginBottom: 10 },
  blurViewWrapper: { ...stickyRow, paddingTop: 10, paddingLeft: 12, paddingRight: 6, borderBottomWidth: 1 },
  blurViewBlogWrapper: { ...stickyRow, paddingTop: 12, paddingHorizontal: 12, width: '100%' },
  filterWrapper: { flex: 1, marginLeft: 16, marginTop: -5, marginRight: 16, justifyContent: 'center' },

  swipeContainerLeftWrapper: swipeWrapper,
  swipeContainerRightWrapper: swipeWrapper,
  swipeContainerLeft: swipeContent,
  swipeContainerRight: swipeContent,
});
