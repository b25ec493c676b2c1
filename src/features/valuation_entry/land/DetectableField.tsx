/*
 * Wraps any field with a title and a button that starts a detection at the given point. The
 * detection belongs to the caller: this component only reads `isCalculating` and calls `detect`,
 * so the result has to reach the form by another way than through here. The button needs a point
 * that also passes `hasPosition`.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, sharedStyles, Text } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { hasPosition } from '../estimators/estimator';
import type { Detection } from '../estimators/useDetection';

interface DetectableFieldProps extends PropsWithChildren {
  title: string;
  /** Where the land lies. Without this, there is no button. */
  point: Coordinate | undefined;
  detection: Detection;
  /** Called before the detection begins. */
  onAsk: () => void;
}

/** A field under a title that has the "Auto Detect" button beside it. */
export function DetectableField({ title, point, detection, onAsk, children }: DetectableFieldProps) {
  const { t } = useLanguageContext();
  const { isCalculating, detect } = detection;
  // Serves as the button's text and, together with the title, as its accessible name, so that a
  // screen reader can tell several such buttons on one page apart.
  const label = isCalculating ? t.locale.calculating : t.locale.auto_detect;

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Text type="label" style={sharedStyles.flex1}>
          {title}
        </Text>
        {point && hasPosition(point) && (
          <Button
            accessibilityLabel={`${label}: ${title}`}
            fill="outline"
            icon="location-crosshairs"
            size={14}
            isLoading={isCalculating}
            onPress={() => {
              // Has to run before `detect`, so that whatever the caller prepares is in place when
              // the detection begins.
              onAsk();
              detect(point);
            }}
            style={styles.button}
          >
            {label}
          </Button>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { width: 'auto', minHeight: 34, gap: 6, paddingVertical: 4, paddingHorizontal: 10 },
});
