/*
 * Shows a property's photos as square tiles that wrap, after a first tile that adds a photo.
 * Tapping a photo opens the viewer at its position, and the small button in its corner removes it
 * by its address. The list and both changes come in as props from usePhotoList, so the only state
 * here is which photo is being viewed. While a change runs, adding and removing are disabled, but
 * the photos can still be opened.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { FloatingIconButton, Icon, OnLoadImage, PhotoViewer, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { PhotoList } from './usePhotoList';

export function Attachments({ photos, isBusy, add, remove }: PhotoList) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  // The position counts from 0, so the closed viewer needs `null`: 0 is the first photo, which is
  // labelled as number 1.
  const [viewed, setViewed] = useState<number | null>(null);

  return (
    <View style={styles.tiles}>
      <TouchableOpacity
        aria-label={labels.addPhoto}
        aria-busy={isBusy}
        disabled={isBusy}
        hitSlop={0}
        backgroundColor={colors.backgroundSecond}
        borderColor={colors.border}
        onPress={add}
        style={[styles.tile, styles.camera]}
      >
        {isBusy ? <ActivityIndicator color={colors.text} /> : <Icon name="camera" size={28} />}
      </TouchableOpacity>
      {[...photos.entries()].map(([position, address]) => (
        <View key={position}>
          <TouchableOpacity
            aria-label={`${labels.photo} ${position + 1}`}
            hitSlop={0}
            // If a photo can't be loaded, the background shows where it would be.
            backgroundColor={colors.backgroundSecond}
            onPress={() => setViewed(position)}
            style={styles.tile}
          >
            <OnLoadImage uri={address} style={styles.tile} />
          </TouchableOpacity>
          <FloatingIconButton
            iconName="close"
            label={`${t.locale.delete}: ${labels.photo} ${position + 1}`}
            size={24}
            iconSize={12}
            top={4}
            right={4}
            disabled={isBusy}
            onPress={() => remove(address)}
          />
        </View>
      ))}
      <PhotoViewer photos={photos} index={viewed} onClose={() => setViewed(null)} />
    </View>
  );
}

/**
 * `tile` sizes the camera, the touchable and the image inside it alike, so a photo fills its tile
 * exactly.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  tile: { width: 90, height: 90, borderRadius: 12, overflow: 'hidden' },
  camera: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'dashed' },
});
