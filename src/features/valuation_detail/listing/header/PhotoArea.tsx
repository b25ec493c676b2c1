import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OnLoadImage, PhotoViewer, StableBlurView, Swiper, Text, Tooltip, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { listingKindName } from '@/core/domain/listings';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { clipboard } from '@/platform/clipboard';
import { system } from '@/platform/system';
import { COLLAPSED_HEIGHT, type PageOffset, PHOTO_HEIGHT, useFadeOut } from './collapse';

interface PhotoAreaProps {
  listing: ComparableDetailRecord;
  photos: readonly string[];
  offset: PageOffset;
}

/** The photos at the top of the page. As it scrolls they shrink to a bar that shows the title. */
export function PhotoArea({ listing, photos, offset }: PhotoAreaProps) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  const { top } = useSafeAreaInsets();
  const [viewedIndex, setViewedIndex] = useState<number | null>(null);

  const area = useAnimatedStyle(() => ({
    height: interpolate(offset.get(), [0, 190], [PHOTO_HEIGHT, top + COLLAPSED_HEIGHT], 'clamp'),
    opacity: interpolate(offset.get(), [0, 170], [1, 0.9], 'clamp'),
  }));
  const blur = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), [0, 170], [0, 1], 'clamp') }));
  const title = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [120, 200], [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(offset.get(), [0, 250], [250, 0], 'clamp') + top + 10 }],
  }));

  const pictures = [...photos.entries()].map(([position, uri]) => (
    <TouchableOpacity
      key={position}
      aria-label={`${labels.photo} ${position + 1}`}
      activeOpacity={0.9}
      hitSlop={0}
      onPress={() => setViewedIndex(position)}
      style={styles.photo}
    >
      <OnLoadImage uri={uri} style={styles.photo} />
    </TouchableOpacity>
  ));

  return (
    <>
      <Animated.View testID="listing-photos" style={[styles.area, { backgroundColor: colors.background }, area]}>
        {pictures.length > 1 ? <Swiper mode="Default">{pictures}</Swiper> : pictures}
        {system.isIOS && (
          <Animated.View style={[styles.cover, blur]}>
            <StableBlurView blurAmount={5} backgroundColor="transparent" style={styles.cover} />
          </Animated.View>
        )}
        <Tags listing={listing} offset={offset} />
        <Animated.View aria-hidden style={[styles.titleBar, title]}>
          <View style={[styles.title, { backgroundColor: colors.inputBackgroundOpal }]}>
            <Text weight="semiBold" numberOfLines={1}>
              {listing.Title?.trim()}
            </Text>
          </View>
        </Animated.View>
      </Animated.View>
      <PhotoViewer photos={photos} index={viewedIndex} onClose={() => setViewedIndex(null)} />
    </>
  );
}

function Tags({ listing, offset }: Omit<PhotoAreaProps, 'photos'>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const fadeOut = useFadeOut(offset);
  const tag = [styles.tag, { backgroundColor: colors.backgroundSecond }];
  const id = listing.TavorinId;

  return (
    <Animated.View style={[styles.tags, fadeOut]}>
      <View style={tag}>
        <Text weight="semiBold" size={13}>
          {listingKindName(t, listing)}
        </Text>
      </View>
      {listing.ListingActive === false && (
        <View style={[styles.tag, { backgroundColor: colors.tavorinRed }]}>
          <Text weight="semiBold" size={13} color={colors.alwaysWhite}>
            {t.locale.delisted}
          </Text>
        </View>
      )}
      {id ? (
        <Tooltip
          label={`#${id}`}
          options={[{ label: t.locale.copy, icon: 'copy', onSelect: () => void clipboard.setString(String(id)) }]}
          style={[tag, styles.lastTag]}
        >
          <Text weight="semiBold" size={13}>
            #{id}
          </Text>
        </Tooltip>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'center', overflow: 'hidden' },
  photo: { width: '100%', height: PHOTO_HEIGHT },
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  tags: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 12,
    flexDirection: 'row',
    gap: 8,
    pointerEvents: 'box-none',
  },
  tag: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 8 },
  lastTag: { marginLeft: 'auto' },
  titleBar: { position: 'absolute', top: 0, left: 69, right: 15, alignItems: 'flex-start', pointerEvents: 'none' },
  title: { maxWidth: '100%', height: 32, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 16 },
});
