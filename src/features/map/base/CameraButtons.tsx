import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext } from '@/contexts';
import { system } from '@/platform/system';
import { MapButton } from './MapButton';

interface CameraButtonsProps {
  onFit: () => void;
  /** Multiplies the visible span by `factor`. */
  onZoom: (factor: number) => void;
  disabled?: boolean;
  /** Further buttons, which stand above these. */
  children?: ReactNode;
}

/** The space to keep free between the map's lower edge and its buttons and legend. */
export function useBottomClearance(): number {
  const { bottom } = useSafeAreaInsets();
  return bottom + (system.isIOS && bottom > 0 ? 7 : 10);
}

export function CameraButtons({ onFit, onZoom, disabled, children }: CameraButtonsProps) {
  const { labels } = useLanguageContext();

  return (
    <View style={[styles.column, { bottom: useBottomClearance() }]}>
      {children}
      <MapButton iconName="expand" label={labels.fitMap} disabled={disabled} onPress={onFit} />
      <MapButton iconName="plus-small" label={labels.zoomIn} disabled={disabled} onPress={() => onZoom(0.5)} />
      <MapButton iconName="minus-small-2" label={labels.zoomOut} disabled={disabled} onPress={() => onZoom(2)} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { position: 'absolute', right: 10, gap: 8, pointerEvents: 'box-none' } });
