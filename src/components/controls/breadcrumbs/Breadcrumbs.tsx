import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useLanguageContext, useMapContext, useMapNavigation, useThemeContext } from '@/contexts';
import type { BreadcrumbRecord } from '@/core/geometry';
import type { MoveOutcome } from '@/services/geography';
import { HapticTouchable } from '../../buttons/HapticTouchable';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { useSplitScreenTopMargin } from '../split/useSplitScreenTopMargin';
import { crumbText, shownCrumbs } from './crumbs';

interface BreadcrumbsProps {
  /** Draws the bar as a strip under the address search, with a button for the world. */
  isInternal?: boolean;
  /** The bar is shown in an empty list, as a way back to a higher level. */
  isBack?: boolean;
  /** Called on a tap, before the map moves. */
  onSelect?: (crumb: BreadcrumbRecord) => void;
  /** Called once the map has arrived, if the user is still on this screen. */
  onArrival?: () => void;
  /** The bar floats over the split screen's map pane. */
  isSplitScreen?: boolean;
}

/** The deepest levels of the map's place. A tap on one moves the map there. By default, the bar floats over the map. */
export function Breadcrumbs({
  isInternal = false,
  isBack = false,
  onSelect,
  onArrival,
  isSplitScreen = false,
}: BreadcrumbsProps) {
  const { colors, windowWidth } = useThemeContext();
  const { t } = useLanguageContext();
  const { breadcrumbs, activeLevel, isLoading } = useMapContext();
  const { goToCrumb, goToWorld, moveThenOpen } = useMapNavigation();
  const marginTop = useSplitScreenTopMargin(isSplitScreen);

  const isFloating = !isInternal && !isBack;
  const color = isLoading ? colors.textDisabled : colors.text;
  const [world] = breadcrumbs;

  function select(crumb: BreadcrumbRecord | undefined, move: () => Promise<MoveOutcome>) {
    if (crumb) onSelect?.(crumb);
    void moveThenOpen(move, () => onArrival?.());
  }

  if (isFloating && !world) return null;
  return (
    <View
      role="navigation"
      testID="breadcrumbs"
      style={[
        styles.row,
        isFloating && [styles.floating, { marginTop, backgroundColor: colors.inputBackgroundOpal }],
        isInternal && [styles.strip, { backgroundColor: colors.header }],
      ]}
    >
      {isInternal && (
        <HapticTouchable aria-label={t.locale.World} onPress={() => select(world, goToWorld)} style={styles.lead}>
          <Icon name="language" size={15} color={color} />
        </HapticTouchable>
      )}
      {isBack && (
        <View style={styles.lead}>
          {isLoading ? <ActivityIndicator size="small" color={color} /> : <Icon name="undo-alt" size={15} />}
        </View>
      )}
      {shownCrumbs(breadcrumbs, isBack).map((crumb, position) => (
        <Fragment key={crumb.level}>
          {position > 0 && <Icon name="chevron-right" size={16} color={color} />}
          <HapticTouchable
            disabled={isLoading || crumb.level === activeLevel || crumb === breadcrumbs.at(-1)}
            hitSlop={0}
            onPress={() => select(crumb, () => goToCrumb(crumb))}
            style={[styles.crumb, { maxWidth: isFloating ? 100 : windowWidth * 0.3 }]}
          >
            <Text size={14} weight="medium" color={color} numberOfLines={1}>
              {crumbText(crumb, t)}
            </Text>
          </HapticTouchable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  // The maximum width keeps the bar clear of the button in the opposite corner.
  floating: { position: 'absolute', top: 10, right: 10, maxWidth: '80%', paddingHorizontal: 14, borderRadius: 22 },
  strip: { width: '100%', paddingHorizontal: 12 },
  lead: { width: 28, height: 44, alignItems: 'center', justifyContent: 'center' },
  crumb: { flexShrink: 1, height: 44, justifyContent: 'center' },
});
