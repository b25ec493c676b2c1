/*
 * Shows two swipers of four cards each and, once a card is pressed, replaces them with a black
 * screen holding a slider of zoomable images. `opened` carries the pressed card's number and is
 * the only switch between the two views. Nothing here sets it back to undefined, so the image view
 * stays until the section is mounted anew.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Swiper, Text, TouchableOpacity, View, ZoomPinchImage } from '@/components';
import { useThemeContext } from '@/contexts';
import { settings } from '@/core/settings';

/**
 * Starts at 1 so that no card number is falsy, which lets `if (opened)` mean that a card was
 * pressed.
 */
const NUMBERS = [1, 2, 3, 4];

export default function Carousels() {
  const { colors, windowWidth } = useThemeContext();
  const [opened, setOpened] = useState<number>();

  if (opened) {
    // Card numbers start at 1 and the index at 0: pressing card 3 passes 2.
    return (
      <View backgroundColor={colors.realBlack} style={{ flex: 1, justifyContent: 'center' }}>
        <Swiper mode="Slider" indexNumber={opened - 1}>
          {NUMBERS.map((number) => (
            <ZoomPinchImage key={number} url={settings.defaultAvatarUrl} style={{ height: windowWidth }} />
          ))}
        </Swiper>
      </View>
    );
  }

  // Both swipers use the same numbers, so "Photo 2" and "Card 2" open the slider at the same
  // index.
  const cards = (name: string, height: number) =>
    NUMBERS.map((number) => (
      <TouchableOpacity
        key={number}
        backgroundColor={colors.backgroundDark}
        onPress={() => setOpened(number)}
        style={{ width: '100%', height, padding: 16 }}
      >
        <Text>{`${name} ${number}`}</Text>
      </TouchableOpacity>
    ));

  return (
    <ScrollView>
      <Swiper mode="Default">{cards('Photo', 180)}</Swiper>
      <Swiper padding={80}>{cards('Card', 340)}</Swiper>
    </ScrollView>
  );
}
