import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { HapticTouchable, Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useMapContext, useMapNavigation, useSearchContext, useThemeContext } from '@/contexts';
import { Levels } from '@/core/reference';
import type { Colors } from '@/core/theme/palette';
import { useAnalysisJump } from '../useAnalysisJump';
import { createPlaceholder } from './placeText';
import { useMyLocation } from './useMyLocation';

const ICON_SIZE = 15;

interface SearchProps {
  /** With `isValuation`, `isAlarm` or `isComparable` the bar is a form's field, and a search stays on that screen. */
  isValuation?: boolean;
  isAlarm?: boolean;
  /** Also stretches the bar to fill its row. */
  isComparable?: boolean;
  /** The bar stands over the full-screen map. */
  isMap?: boolean;
}

function lookOf(colors: Colors, isInternal: boolean) {
  return isInternal
    ? { background: colors.inputBackground, text: colors.text, icon: colors.text, disabled: colors.textDisabled }
    : {
        background: colors.headerRedInput,
        text: colors.headerRedText,
        icon: colors.headerRedInputIcon,
        disabled: colors.headerRedTextDisabled,
      };
}

/** Shows the map's place, opens the search, and moves the map a level up or to the device's position. */
export function Search({ isValuation = false, isAlarm = false, isComparable = false, isMap = false }: SearchProps) {
  const isInternal = isValuation || isAlarm || isComparable;
  const { t, labels } = useLanguageContext();
  const { colors } = useThemeContext();
  const position = useMapContext();
  const { goBack, moveForUser } = useMapNavigation();
  const { setOrigin, setSearchType, setIsModalVisible } = useSearchContext();
  const isFocused = useIsFocused();
  const { isLocating, goToMyLocation } = useMyLocation(useAnalysisJump({ isInternal, isMap }), isFocused);

  // The search can also open without a tap on a bar: from a shortcut on the app's icon, or when the user goes back from
  // a listing that they found by its number. It then counts as opened from the bar of the screen in front.
  useEffect(() => {
    if (isFocused) setOrigin({ isInternal, isMap });
  }, [isFocused, isInternal, isMap, setOrigin]);

  const { country, city, activeLevel, isLoading, isCityAwaited, polygonsLoaded } = position;
  // No place could be loaded, so the bar invites the user to search for one.
  const isStranded = activeLevel === undefined && polygonsLoaded && !isLoading;
  const text = createPlaceholder(position, t) || (isStranded ? t.locale.search : t.locale.searching);
  const look = lookOf(colors, isInternal);

  function open() {
    setOrigin({ isInternal, isMap });
    setSearchType(country && city ? 'address' : 'city');
    setIsModalVisible(true);
  }

  const onBack = () => moveForUser(goBack);

  return (
    <View
      testID="search-bar"
      backgroundColor={look.background}
      borderColor={colors.borderSecond}
      style={[styles.bar, isInternal && styles.field, isComparable && styles.stretch]}
    >
      <TouchableOpacity
        aria-label={t.locale.search}
        aria-valuetext={text}
        disabled={isLoading}
        hitSlop={0}
        onPress={open}
        style={styles.place}
      >
        <Icon name="search" size={ICON_SIZE} color={look.icon} />
        <Text size={16} color={look.text} numberOfLines={1} style={styles.stretch}>
          {text}
        </Text>
      </TouchableOpacity>
      {activeLevel !== Levels.World && !isStranded && (
        <HapticTouchable
          aria-label={labels.levelUp}
          disabled={isLoading}
          hitSlop={0}
          onPress={onBack}
          style={styles.button}
        >
          <Icon name="undo-alt" size={ICON_SIZE} color={isLoading ? look.disabled : look.icon} />
        </HapticTouchable>
      )}
      <HapticTouchable
        aria-label={labels.myLocation}
        disabled={isLoading}
        hitSlop={0}
        onPress={goToMyLocation}
        style={styles.button}
      >
        {isLoading || isLocating || isCityAwaited ? (
          <ActivityIndicator color={look.icon} />
        ) : (
          <Icon name="location-crosshairs" size={ICON_SIZE} color={look.icon} />
        )}
      </HapticTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, paddingRight: 4, borderRadius: 22 },
  field: { marginTop: 4, marginBottom: 7, marginHorizontal: 10, borderWidth: 0.6 },
  stretch: { flex: 1 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 15 },
  button: { width: 40, alignItems: 'center', justifyContent: 'center' },
});
