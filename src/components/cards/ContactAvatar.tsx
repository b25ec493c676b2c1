import { StyleSheet, View } from 'react-native';
import { getLetters, stringToColor } from '@/core/text';
import { Text } from '../primitives/Text';

interface ContactAvatarProps {
  contact: { Name?: string | null; Surname?: string | null };
  size: number;
  /** @default about a third of `size` */
  textSize?: number;
  /** Stronger colours and a rim, for small sizes. */
  isOutlined?: boolean;
}

/** A contact's initials in a circle. The same given name always gets the same hue. */
export function ContactAvatar({ contact, size, textSize, isOutlined }: ContactAvatarProps) {
  const { Name } = contact;
  const surface = isOutlined
    ? { backgroundColor: stringToColor(Name, 100, 75, 0.8), borderColor: stringToColor(Name, 80, 60), borderWidth: 0.5 }
    : { backgroundColor: stringToColor(Name, 100, 75, 0.6) };

  return (
    <View aria-hidden style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, surface]}>
      <Text
        size={textSize ?? Math.round(size * 0.36)}
        weight="semiBold"
        color={isOutlined ? stringToColor(Name, 30, 15) : stringToColor(Name, 50, 20)}
      >
        {getLetters(contact)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
