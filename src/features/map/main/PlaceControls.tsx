import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { MapButton } from '../base/MapButton';
import { MapLayerModal } from '../base/MapLayerModal';
import type { MapTypeChoice } from '../base/useMapTypes';
import { Announcement } from '../legal/Announcement';
import { StreetView } from '../streetView/StreetView';

interface PlaceControlsProps {
  mapTypes: MapTypeChoice;
  /** Offers the radius switch at a point. */
  hasRadiusSwitch: boolean;
  topMargin: number;
  onUse: () => void;
}

/** The controls at the top of the map, with the sheets that they open. */
export function PlaceControls({ mapTypes, hasRadiusSwitch, topMargin, onUse }: PlaceControlsProps) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { activeLevel, point, isLoading, isThematicLoading, enableRadiusEditing, setEnableRadiusEditing } =
    useMapContext();
  const [sheet, setSheet] = useState<'layers' | 'legal'>();

  const isAtPoint = activeLevel === Levels.Point;
  const hasPointButtons = isAtPoint && !isThematicLoading;
  const inRow = (row: number) => [styles.left, { top: 10 + 50 * row + topMargin }];
  const close = () => setSheet(undefined);

  function toggle(name: typeof sheet) {
    onUse();
    setSheet(sheet === name ? undefined : name);
  }

  return (
    <>
      <MapButton
        iconName="layers"
        label={t.locale.map_tutorial_layers}
        isLoading={isThematicLoading}
        disabled={isThematicLoading || isLoading}
        onPress={() => toggle('layers')}
        style={inRow(0)}
      />
      {hasPointButtons && point?.coordinate?.latitude && point.coordinate.longitude ? (
        <StreetView {...point.coordinate} size={18} disabled={isLoading} style={inRow(1)} />
      ) : null}
      {hasPointButtons && isLogin && (
        <MapButton
          iconName="hammer-war"
          label={labels.legalNotices}
          disabled={isLoading}
          onPress={() => toggle('legal')}
          style={inRow(2)}
        />
      )}
      {hasRadiusSwitch && isAtPoint && (
        <View style={[styles.radius, { top: 60 + topMargin, backgroundColor: colors.inputBackgroundOpal }]}>
          <Switch
            value={enableRadiusEditing}
            onValueChange={setEnableRadiusEditing}
            aria-label={t.locale.radius_editing}
            description={t.locale.radius_editing}
            descriptionColor={colors.text}
          />
        </View>
      )}
      <MapLayerModal {...mapTypes} visible={sheet === 'layers'} onClose={close} />
      <Announcement visible={sheet === 'legal'} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({
  left: { position: 'absolute', left: 10 },
  radius: { position: 'absolute', right: 10, width: 170, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 22 },
});
