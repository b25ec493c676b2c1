import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import type { FilterOptionSet, FilterOptions } from '@/core/filters';
import { haptics } from '@/platform/haptics';
import { CircleButton } from '../../buttons/CircleButton';
import { Icon } from '../../icons/Icon';
import { Modal } from '../../modal/Modal';
import { Divider } from '../../primitives/Divider';
import { Text } from '../../primitives/Text';
import { Slider } from '../slider/Slider';
import { FilterRow, type FilterRowSettings } from './FilterRow';
import { MIN_RADIUS, ROOM_SETS } from './filterEdits';
import { type FilterDraft, type FilterRules, useFilterDraft } from './useFilterDraft';

export interface FilterModalProps<Options extends FilterOptions> extends FilterRowSettings {
  options: Options;
  /** Receives the edited filter when the user confirms it. */
  setOptions: (options: Options) => void;
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** The radius in metres, as a list of one value. Without it there is no slider. */
  radius?: readonly number[];
  setRadius?: (radius: number[]) => void;
  /** Set it to false to hide the slider although there is a radius. @default true */
  showRadius?: boolean;
  /** For a filter that several views share: tells which sets this view shows. The other sets keep their choices. */
  isSetShown?: (set: FilterOptionSet, key: string) => boolean;
  rules?: FilterRules<Options>;
}

/** Edits a copy of a filter. The check button passes the copy to `setOptions`, and closing the window discards it. */
export function FilterModal<Options extends FilterOptions>(props: FilterModalProps<Options>) {
  return props.isVisible ? <OpenFilter {...props} /> : null;
}

function OpenFilter<Options extends FilterOptions>({
  options,
  setOptions,
  isVisible,
  setIsVisible,
  radius,
  setRadius,
  showRadius = true,
  isSetShown,
  rules = {},
  sort,
  fontSize,
  ContactField,
}: FilterModalProps<Options>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const draft = useFilterDraft(options, radius, rules);
  const { select, setBound, orderBounds, isLoadingRooms } = draft;

  function confirm() {
    if (radius) setRadius?.(draft.radius);
    setOptions(draft.confirmed());
    setIsVisible(false);
  }

  function returnToPreviousState() {
    haptics.trigger('impactLight');
    draft.erase();
  }

  return (
    <Modal
      visible={isVisible}
      setIsModalVisible={setIsVisible}
      title={t.locale.Filtre}
      showClose
      onFilter={confirm}
      rightSecondButton={
        draft.hasChanges && (
          <CircleButton
            iconName="eraser"
            iconColor={colors.filterHeader}
            iconBackgroundColor={colors.iconBackground}
            onPress={returnToPreviousState}
          />
        )
      }
    >
      {radius && showRadius && (
        <RadiusRows radius={draft.radius} setRadius={draft.setRadius} maxRadius={draft.maxRadius} />
      )}
      {Object.entries(draft.options)
        .filter(([key, set]) => set && !set.isHide && (isSetShown?.(set, key) ?? true))
        .map(([key, set]) => (
          <FilterRow
            key={key}
            set={set}
            sort={sort}
            fontSize={fontSize}
            ContactField={ContactField}
            isLoading={isLoadingRooms && key in ROOM_SETS}
            onSelect={(next) => select(key, next)}
            onBoundChange={(end, value) => setBound(key, end, value)}
            onBoundChangeEnd={(end) => orderBounds(key, end)}
            onLeave={() => setIsVisible(false)}
          />
        ))}
    </Modal>
  );
}

function RadiusRows({
  radius,
  setRadius,
  maxRadius,
}: Pick<FilterDraft<FilterOptions>, 'radius' | 'setRadius' | 'maxRadius'>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { point } = useMapContext();

  return (
    <>
      {point && (
        <View style={styles.point}>
          <Icon name="location" size={14} color={colors.textLight} />
          <Text size={14} color={colors.textLight} style={styles.pointName}>
            {point.name}
          </Text>
        </View>
      )}
      <Slider
        label={t.locale.diameter}
        unit="m"
        min={MIN_RADIUS}
        max={maxRadius}
        values={radius}
        setValues={setRadius}
      />
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pointName: { flex: 1 },
});
