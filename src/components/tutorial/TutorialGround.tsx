import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '../styles/sharedStyles';

interface TutorialGroundProps extends PropsWithChildren {
  isCovered: boolean;
}

/** Hides its children from screen readers while a guided tour covers them. Android ignores that the tour is modal. */
export function TutorialGround({ isCovered, children }: TutorialGroundProps) {
  return (
    <View collapsable={false} aria-hidden={isCovered} style={sharedStyles.flex1}>
      {children}
    </View>
  );
}
