import { Image } from 'expo-image';
import type { ComponentType, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, InvestmentIndicator, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ChatWidget } from '@/core/records/chatThread';
import { settings } from '@/core/settings';
import { VisualMaps } from '@/features/map';
import { useWidgetTexts, type WidgetTexts } from './useWidgetTexts';
import { AgentDetails, ListingDetails } from './WidgetDetails';
import { coordinateOf, kindOf, type WidgetKind } from './widgetKinds';

const WIDEST_CARD = 375;
/** The width that is left for the edge of the next card on a phone. The edge shows that the row can be scrolled. */
const ROOM_FOR_NEXT = 40;
/** Moves the pin down in the picture, so that its head is not cut off. */
const THUMBNAIL_PADDING = { top: 60, right: 0, bottom: 0, left: 0 };

interface FaceProps {
  widget: ChatWidget;
  label: string;
  texts: WidgetTexts;
  /** True while a card of this row is moving the map. */
  isBusy: boolean;
}

interface WidgetCardProps extends Pick<FaceProps, 'widget' | 'isBusy'> {
  /** The card's place in its row, counted from 1. */
  position: number;
  onPress: () => void;
}

export function WidgetCard({ widget, position, isBusy, onPress }: WidgetCardProps) {
  const { colors, windowWidth } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const kind = kindOf(widget);
  const name = kind.label(widget, t);
  const label = kind.face === 'agent' ? `${position}. ${name}` : name;
  const texts = useWidgetTexts(widget);
  const Face = faces[kind.face];

  return (
    <TouchableOpacity
      testID={`widget-${widget.type}`}
      aria-label={label || labels.view}
      aria-valuetext={texts.spoken}
      aria-busy={isBusy}
      hitSlop={0}
      onPress={onPress}
      backgroundColor={colors.backgroundSecond}
      borderColor={colors.borderLight}
      style={[styles.card, { maxWidth: Math.min(WIDEST_CARD, windowWidth - ROOM_FOR_NEXT) }]}
    >
      <Face widget={widget} label={label} texts={texts} isBusy={isBusy} />
    </TouchableOpacity>
  );
}

function MapFace({ widget, ...link }: FaceProps) {
  const coordinate = coordinateOf(widget);

  return (
    <Link {...link}>
      <View aria-hidden style={[styles.picture, styles.inert]}>
        <VisualMaps
          marker={coordinate && { coordinate }}
          mapType="standard"
          liteMode
          disableZoomControls
          disableZoomScroll
          mapPadding={THUMBNAIL_PADDING}
          minCameraDistance={200}
        />
      </View>
    </Link>
  );
}

function PhotoFace({ widget, ...link }: FaceProps) {
  return (
    <Link {...link}>
      <Picture uri={widget.image} />
    </Link>
  );
}

function SupportFace({ label }: FaceProps) {
  return (
    <>
      <Icon name="messages" size={20} style={styles.glyph} />
      <Label>{label}</Label>
    </>
  );
}

function AgentFace({ widget, label, texts }: FaceProps) {
  return (
    <>
      <Picture uri={widget.AvatarUrl || settings.defaultAvatarUrl} />
      <AgentDetails title={label} texts={texts} />
    </>
  );
}

function ListingFace({ widget, label, texts }: FaceProps) {
  const score = widget.result?.InvestmentTotalPoint;

  return (
    <>
      {widget.image ? <Picture uri={widget.image} /> : null}
      {score ? (
        <View style={widget.image ? styles.score : undefined}>
          <InvestmentIndicator point={score} size={30} strokeWidth={4} fontSize={12} />
        </View>
      ) : null}
      <ListingDetails title={label} texts={texts} />
    </>
  );
}

const faces: Record<WidgetKind['face'], ComponentType<FaceProps>> = {
  map: MapFace,
  photo: PhotoFace,
  support: SupportFace,
  agent: AgentFace,
  listing: ListingFace,
};

/** A picture, a label and a chevron. */
function Link({ label, isBusy, children }: Pick<FaceProps, 'label' | 'isBusy'> & { children: ReactNode }) {
  const { colors } = useThemeContext();

  return (
    <>
      {children}
      <Label>{label}</Label>
      <View style={styles.chevron}>
        {isBusy ? (
          <ActivityIndicator color={colors.textLight} />
        ) : (
          <Icon name="chevron-right" size={16} color={colors.textLight} />
        )}
      </View>
    </>
  );
}

function Label({ children }: { children: string }) {
  return (
    <Text weight="semiBold" numberOfLines={4} style={styles.label}>
      {children}
    </Text>
  );
}

function Picture({ uri }: { uri: string | null | undefined }) {
  const { colors } = useThemeContext();
  const style = [styles.picture, { backgroundColor: colors.iconBackground }];
  return (
    // The list reuses its cards. Without the key, this one would show its last picture until the new one has loaded.
    <Image key={uri} source={uri || null} priority="high" contentFit="cover" accessibilityLabel="" style={style} />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 8,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  picture: { width: 84, height: 84, borderRadius: 10, overflow: 'hidden' },
  inert: { pointerEvents: 'none' },
  score: { position: 'absolute', top: 12, left: 12 },
  glyph: { marginLeft: 6, marginVertical: 6 },
  label: { maxWidth: 200, flexShrink: 1, marginRight: 6 },
  chevron: { width: 20, alignItems: 'center' },
});
