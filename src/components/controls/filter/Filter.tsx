import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import type { FilterOptions } from '@/core/filters';
import { ValuationType } from '@/core/reference';
import { HapticTouchable } from '../../buttons/HapticTouchable';
import { Icon } from '../../icons/Icon';
import { FilterModal, type FilterModalProps } from './FilterModal';
import { MAX_RADIUS } from './filterEdits';
import type { RoomKind } from './useRoomLists';

const SIGNED_OUT_MAX_RADIUS = 1500;

export interface FilterProps<Options extends FilterOptions>
  extends Pick<FilterModalProps<Options>, 'options' | 'setOptions' | 'radius' | 'setRadius' | 'sort' | 'ContactField'> {
  /** By default, the rules for a list of listings. */
  rules?: FilterModalProps<Options>['rules'];
  isDisable?: boolean;
  /** Shown in place of the button's own content. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

function housingKind({ category }: FilterOptions): RoomKind | undefined {
  if (!category || category.type || category.multiselect || !category.selected) return undefined;
  return { PropertyCategory: ValuationType.Housing, PropertyType: category.selected.value, Source: 2 };
}

/** The filter button of the list screens, with its modal. */
export function Filter<Options extends FilterOptions>({
  isDisable,
  children,
  containerStyle,
  rules,
  ...modal
}: FilterProps<Options>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <HapticTouchable
        aria-label={t.locale.Filtre}
        disabled={isDisable}
        onPress={() => setIsOpen(true)}
        borderColor={colors.borderSecond}
        style={!children && [styles.face, containerStyle]}
      >
        {children ?? <Icon name="filter" size={17} color={isDisable ? colors.textDark : colors.text} />}
      </HapticTouchable>
      <FilterModal
        {...modal}
        isVisible={isOpen}
        setIsVisible={setIsOpen}
        rules={
          rules ?? {
            roomKind: housingKind,
            maxRadius: isLogin ? MAX_RADIUS : SIGNED_OUT_MAX_RADIUS,
          }
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  face: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
    borderWidth: 0.5,
  },
});
