import { type ReactNode, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Icon, TouchableOpacity, useVerticalDrag } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useWrite } from '@/core/requests';

const ICON_SIZE = 14;

interface FollowSwipeProps {
  isFollowed: boolean;
  onFollow: () => Promise<unknown>;
  children: ReactNode;
}

/**
 * A swipe to the left reveals the button that follows or unfollows. Once the contact is followed or unfollowed, the row
 * closes.
 */
export function FollowSwipe({ isFollowed, onFollow, children }: FollowSwipeProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const row = useRef<SwipeableMethods>(null);
  const { isBusy, run } = useWrite();
  const { isVerticalDrag, touchHandlers } = useVerticalDrag();

  const press = () => run(onFollow, { onDone: () => row.current?.close() });

  const renderAction = () => (
    <TouchableOpacity
      aria-label={isFollowed ? t.locale.assist_stopfollow : t.locale.assist_follow}
      disabled={isBusy}
      onPress={press}
      backgroundColor={isFollowed ? colors.red : colors.green}
      style={styles.action}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.alwaysWhite} />
      ) : (
        <Icon name={isFollowed ? 'close' : 'check'} size={ICON_SIZE} color={colors.alwaysWhite} />
      )}
    </TouchableOpacity>
  );

  return (
    <View {...touchHandlers}>
      <Swipeable
        ref={row}
        enabled={!isVerticalDrag}
        rightThreshold={30}
        leftThreshold={5}
        overshootFriction={8}
        renderRightActions={renderAction}
      >
        {children}
      </Swipeable>
    </View>
  );
}

const styles = StyleSheet.create({ action: { width: ICON_SIZE + 70, alignItems: 'center', justifyContent: 'center' } });
