import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '../styles/sharedStyles';

interface TutorialGroundProps extends PropsWithChildren {
  isCovered: boolean;
}

/** Hides the content behind a guided tour from screen readers. A modal view does that by itself only on iOS. */
export function TutorialGround({ isCovered, children }: TutorialGroundProps) {
  return (
    <View collapsable={false} aria-hidden={isCovered} style={sharedStyles.flex1}>
      {children}
    </View>
  );
}
