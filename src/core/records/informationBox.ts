import type { ImageProps, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '../icons';

export type InfoBoxType = 'default' | 'danger' | 'warning' | 'success' | 'info' | 'link';

/** One block of a help sheet. In `text` and `items`, words between "**" or in <b> are emphasised. */
export type InformationBoxItem =
  | { type: 'icon'; name: IconName }
  | { type: 'title'; title: string }
  | {
      type: 'image';
      src?: ImageSourcePropType;
      width?: number;
      height?: number;
      resizeMode?: ImageProps['resizeMode'];
      alt?: string;
    }
  | { type: 'paragraph'; text: string }
  | { type: 'list'; items: readonly string[]; listType?: 'numbered' | 'bullet' }
  | { type: 'infobox'; boxType?: InfoBoxType; text: string; icon?: string }
  | { type: 'divider'; height?: number; width?: number; color?: string; style?: StyleProp<ViewStyle> };
