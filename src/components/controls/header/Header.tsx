import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { Levels } from '@/core/reference';
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { fontFamilies } from '../../styles/fonts';
import { EnvironmentBadge } from '../../surfaces/EnvironmentBadge';
import { Switch } from '../choices/Switch';
import { between, useCollapse } from '../scroll/useCollapse';
import { Currency } from './Currency';
import { HeaderLead } from './HeaderLead';

export interface HeaderProps {
  title: string;
  /** A second text, in the centre of the bar. */
  subTitle?: string;
  /** Shows a back arrow in place of the avatar, and neither the currency nor the map button. */
  isMap?: boolean;
  /** The content of the strip that folds away under the bar. Without it, the currency and map buttons don't show. */
  searchBar?: ReactNode;
  /** Shows the radius switch while the map stands at a point. */
  radiusEditing?: boolean;
  /** Style of the title. */
  style?: StyleProp<TextStyle>;
  /** Hides the map button, because the split screen already shows the map beside the content. */
  isSplitScreen?: boolean;
}

/** The red bar of the tabs and of the full-screen map. It collapses as the screen's list scrolls. */
export function Header({
  title,
  subTitle,
  isMap = false,
  searchBar,
  radiusEditing = false,
  style,
  isSplitScreen = false,
}: HeaderProps) {
  const { colors } = useThemeContext();
  const { top } = useSafeAreaInsets();
  const collapse = useCollapse();

  const titleSize = useAnimatedStyle(() => ({
    fontSize: between(30, 26, collapse.get()),
    marginLeft: between(12, 10, collapse.get()),
  }));
  const stripHeight = useAnimatedStyle(() => ({ height: between(55, 0, collapse.get()) }));
  const searchOpacity = useAnimatedStyle(() => ({ opacity: 1 - collapse.get() }));

  return (
    <View style={{ backgroundColor: colors.headerRed, paddingTop: top }}>
      <LightStatusBar />
      <View style={[styles.row, { height: system.isAndroid ? 55 : 50 }]}>
        <HeaderLead isMap={isMap} collapse={collapse} />
        <View style={styles.middle}>
          <Animated.Text
            role="heading"
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.title, { color: colors.headerRedText }, titleSize, style]}
          >
            {title}
          </Animated.Text>
          <EnvironmentBadge style={styles.badge} />
        </View>
        {subTitle ? (
          <Text size={14} weight="semiBold" color={colors.headerRedText} numberOfLines={1} style={styles.subTitle}>
            {subTitle}
          </Text>
        ) : null}
        {radiusEditing && <RadiusSwitch />}
        {searchBar && !isMap && (
          <>
            <Currency
              size={21}
              color={colors.headerRedText}
              containerStyle={{ marginRight: isSplitScreen ? 20 : 10 }}
            />
            {!isSplitScreen && <MapButton />}
          </>
        )}
      </View>
      {searchBar && (
        <Animated.View testID="search-strip" style={[styles.strip, stripHeight]}>
          <Animated.View style={searchOpacity}>{searchBar}</Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

/** Makes the status bar's symbols light, but only while the screen is in front: other screens may have a pale top. */
function LightStatusBar() {
  return useIsFocused() ? <StatusBar style="light" /> : null;
}

function RadiusSwitch() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { activeLevel, enableRadiusEditing, setEnableRadiusEditing } = useMapContext();

  if (activeLevel !== Levels.Point) return null;
  return (
    <Switch
      value={enableRadiusEditing}
      onValueChange={setEnableRadiusEditing}
      aria-label={t.locale.radius_editing}
      description={t.locale.radius_editing}
      descriptionSize={13}
      descriptionWeight="semiBold"
      descriptionColor={colors.headerRedText}
      descriptionStyle={styles.radiusText}
      containerStyle={styles.radius}
    />
  );
}

function MapButton() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <TouchableOpacity
      aria-label={t.locale.layout_menu_locations}
      onPress={() => navigate('Map')}
      style={styles.mapButton}
    >
      <Icon name="panel-map" size={23} color={colors.headerRedText} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontFamily: fontFamilies.bold },
  badge: { marginLeft: 8 },
  subTitle: { position: 'absolute', left: 0, right: 0, textAlign: 'center', pointerEvents: 'none' },
  radius: { width: 140, marginRight: 10 },
  radiusText: { textAlign: 'right' },
  mapButton: { alignSelf: 'stretch', width: 50, marginRight: 5, alignItems: 'center', justifyContent: 'center' },
  strip: { paddingHorizontal: 10, overflow: 'hidden' },
});
