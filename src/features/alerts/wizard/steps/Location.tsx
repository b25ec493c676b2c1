import { useEffect, useState } from 'react';
import { Divider, sharedStyles, View } from '@/components';
import { useMapContext, useThemeContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { Maps } from '@/features/map';
import { Search } from '@/features/search';
import type { StepProps } from '../modes';

export function Location({ area: { savedPolygon, polygon, onConfirm } }: StepProps) {
  const { colors } = useThemeContext();
  const { activeLevel, endDrawing } = useMapContext();
  useEffect(() => endDrawing, [endDrawing]);

  // At a point no markers are shown. They would be those of the tab from which the user opened the wizard, and would
  // move the camera away from the alert's point.
  const showMarkers = activeLevel !== Levels.Point;
  // When the user returns to this step, it shows the polygon that they have confirmed, and not the saved one.
  const [wkt] = useState(polygon ? undefined : savedPolygon);

  return (
    <View style={sharedStyles.flex1}>
      <View backgroundColor={colors.header}>
        <Search isAlarm />
      </View>
      <Divider />
      <Maps
        showMarkers={showMarkers}
        isColorRange={false}
        hasFooter
        enablePolygonEditor
        wkt={wkt}
        area={{ wkt: polygon, onChange: onConfirm }}
      />
    </View>
  );
}
