import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '../styles/sharedStyles';

interface TutorialGroundProps extends PropsWithChildren {
  isCovered: boolean;
}

/** What a guided tour lies over. Meanwhile a screen reader skips it, as a modal view alone makes it do only on iOS. */
export function TutorialGround({ isCovered, children }: TutorialGroundProps) {
  return (
    <View collapsable={false} aria-hidden={isCovered} style={sharedStyles.flex1}>
      {children}
    </View>
  );
}
