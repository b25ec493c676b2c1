import type { ViewStyle } from 'react-native';

/** The content of a scroll view of sections. On a tablet it stays narrow enough to read. */
export const formColumn = {
  flexGrow: 1,
  width: '100%',
  maxWidth: 760,
  alignSelf: 'center',
  paddingTop: 16,
  paddingHorizontal: 16,
  // Lets the last field scroll clear of the footer's banner.
  paddingBottom: 48,
  gap: 16,
} satisfies ViewStyle;
