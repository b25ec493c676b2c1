import { Image, type ImageStyle } from 'expo-image';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { PagerContext } from './pagerContext';

const AVATAR_MARK = ':avatar';
const DOUBLE_TAP_ZOOM = 1.8;

interface ZoomPinchImageProps {
  /** The picture's address. If it contains ":avatar", the picture is shown as a circle. */
  url: string;
  /** Style of the picture's box. Without a width, the box is as wide as its parent. */
  style?: StyleProp<ImageStyle>;
  /** What a screen reader calls the picture. */
  label?: string;
}

/** A picture that zooms by a pinch or a double tap, and can then be dragged. Turning a carousel's page resets it. */
export function ZoomPinchImage({ url, style, label = '' }: ZoomPinchImageProps) {
  const { colors, windowWidth, windowHeight } = useThemeContext();
  const { nativeGesture, index: activeIndex } = use(PagerContext);
  const [isLoading, setIsLoading] = useState(false);
  const greatestZoom = Math.min(windowWidth, windowHeight) / 100;

  const scale = useSharedValue(1);
  // How far the user has dragged the picture, divided by `scale`, because the zoom multiplies this offset too.
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const resetInternalAnimation = useEffectEvent(() => {
    scale.set(1);
    x.set(0);
    y.set(0);
  });
  useEffect(() => resetInternalAnimation(), [activeIndex]);

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(20)
    .onEnd(() => {
      scale.set(withTiming(scale.get() > 1 ? 1 : DOUBLE_TAP_ZOOM));
      x.set(withTiming(0));
      y.set(withTiming(0));
    });

  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => {
    scale.set(clamp(scale.get() * scaleChange, 1, greatestZoom));
    if (scale.get() > 1) return;
    x.set(0);
    y.set(0);
  });

  const pan = Gesture.Pan()
    .manualActivation(true)
    .onTouchesMove((_, state) => (scale.get() > 1 ? state.activate() : state.fail()))
    .onChange(({ changeX, changeY }) => {
      if (scale.get() <= 1) return;
      x.set(clamp(x.get() + changeX / scale.get(), -windowWidth / 2, windowWidth / 2));
      y.set(clamp(y.get() + changeY / scale.get(), -windowHeight / 2, windowHeight / 2));
    })
    .blocksExternalGesture(...(nativeGesture ? [nativeGesture] : []));

  const zoom = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch, doubleTap)}>
      <View style={[styles.stage, { height: windowHeight * 0.9 }]}>
        {isLoading && <ActivityIndicator size="small" color={colors.alwaysWhite} style={StyleSheet.absoluteFill} />}
        <Animated.View testID="zoomed-image" style={[styles.picture, zoom]}>
          <Image
            source={url.replace(AVATAR_MARK, '')}
            contentFit="contain"
            accessibilityLabel={label}
            onLoadStart={() => setIsLoading(true)}
            onLoadEnd={() => setIsLoading(false)}
            style={[styles.box, style, url.includes(AVATAR_MARK) && styles.avatar]}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stage: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  picture: { alignSelf: 'stretch', alignItems: 'center', pointerEvents: 'none' },
  box: { width: '100%' },
  avatar: { width: 400, height: 400, borderRadius: 400 },
});
