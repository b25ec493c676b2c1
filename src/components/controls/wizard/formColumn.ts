import type { ViewStyle } from 'react-native';

/** Style for the content of a scroll view with sections. On a tablet, the column stays narrow enough to read. */
export const formColumn = {
  flexGrow: 1,
  width: '100%',
  maxWidth: 760,
  alignSelf: 'center',
  paddingTop: 16,
  paddingHorizontal: 16,
  // The banner of a `WizardFooter` can cover the end of the form. This space lets the user scroll the last field above
  // the banner.
  paddingBottom: 48,
  gap: 16,
} satisfies ViewStyle;
