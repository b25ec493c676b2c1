import { StyleSheet, View } from 'react-native';
import { Icon, SheetButton, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import type { PolygonDrawing } from './usePolygonDrawing';
import { FEWEST_CORNERS } from './wkt';

function instructionFor(corners: number, { locale }: LanguageFile): string {
  if (corners === 0) return locale.polygon_tap_to_start;
  if (corners >= FEWEST_CORNERS) return locale.polygon_drag_instructions;
  return fillPlaceholders(locale.polygon_need_more_points, { count: FEWEST_CORNERS - corners });
}

interface DrawingBannerProps {
  drawing: PolygonDrawing;
  /** A confirmed polygon becomes an alert's area, instead of starting a query at once. */
  isForAlert: boolean;
  top: number;
}

export function DrawingBanner({ drawing, isForAlert, top }: DrawingBannerProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { points, hasPolygon, isFrozen } = drawing;
  const isAreaSet = isFrozen && isForAlert;
  const isQuerying = isFrozen && !isForAlert;
  const progress = isAreaSet ? t.locale.polygon_alert_area_set : t.locale.polygon_query_progress;

  return (
    <View role="status" testID="drawing-banner" style={[styles.banner, { top, backgroundColor: colors.tavorinRed }]}>
      <Icon name="hexagon" size={18} color={colors.alwaysWhite} />
      <Text
        size={isAreaSet ? 11 : 13}
        weight="semiBold"
        color={colors.alwaysWhite}
        numberOfLines={2}
        style={styles.text}
      >
        {isFrozen ? progress : `${t.locale.polygon_drawing_mode} - ${instructionFor(points.length, t)}`}
      </Text>
      {points.length > 0 && (
        <SheetButton
          iconName={isQuerying ? 'close' : 'trash'}
          iconColor={colors.tavorinRed}
          backgroundColor={colors.alwaysWhite}
          onPress={drawing.clearDrawnPolygon}
        />
      )}
      {hasPolygon && !isAreaSet && (
        <SheetButton
          iconName="check"
          iconColor={colors.tavorinRed}
          backgroundColor={isQuerying ? colors.gray300 : colors.alwaysWhite}
          isLoading={isQuerying}
          disabled={isQuerying}
          onPress={drawing.confirmDrawnPolygon}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 10,
    right: 10,
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 3,
    borderRadius: 26,
  },
  text: { flex: 1, marginLeft: 8 },
});
