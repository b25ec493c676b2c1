import { Image, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { InformationBoxItem } from '@/core/records/informationBox';
import { FloatingIconButton } from '../buttons/FloatingIconButton';
import { Sheet } from '../controls/sheet/Sheet';
import { Icon } from '../icons/Icon';
import { Divider } from '../primitives/Divider';
import { Text } from '../primitives/Text';
import { InfoBox } from './InfoBox';
import { MarkedText } from './MarkedText';

interface InformationBoxModalProps {
  /** The content. The sheet shows while this is set. */
  content: readonly InformationBoxItem[] | null;
  /** Called when the user dismisses the sheet. Must set `content` to null. */
  onClose: () => void;
}

/** A sheet of help content. */
export function InformationBoxModal({ content, onClose }: InformationBoxModalProps) {
  const { colors } = useThemeContext();

  return (
    <Sheet
      visible={content !== null}
      onClose={onClose}
      label={content?.find((item) => item.type === 'title')?.title}
      backgroundColor={colors.backgroundSecond}
      handleColor={colors.iconBackground}
      header={
        <View style={styles.header}>
          <FloatingIconButton position="relative" iconName="close" iconSize={16} size={37} onPress={onClose} />
        </View>
      }
      contentStyle={styles.content}
    >
      {content?.map((item, index) => (
        <HelpItem key={index} item={item} />
      ))}
    </Sheet>
  );
}

function HelpItem({ item }: { item: InformationBoxItem }) {
  const { colors } = useThemeContext();

  switch (item.type) {
    case 'icon':
      return <Icon name={item.name} size={24} color={colors.tavorinBlue} style={styles.icon} />;
    case 'title':
      return (
        <Text role="heading" type="h6" style={styles.title}>
          {item.title}
        </Text>
      );
    case 'image': {
      const { src, width = 300, height = 200, resizeMode = 'cover', alt } = item;
      return src ? (
        <Image
          source={src}
          resizeMode={resizeMode}
          alt={alt}
          aria-label={alt}
          style={[styles.image, { width, height }]}
        />
      ) : null;
    }
    case 'paragraph':
      return (
        <MarkedText size={14} style={styles.paragraph}>
          {item.text}
        </MarkedText>
      );
    case 'list':
      return (
        <View style={styles.list}>
          {item.items.map((text, index) => (
            <View key={index} style={styles.listRow}>
              <Text size={14} weight="bold" style={styles.line}>
                {item.listType === 'numbered' ? `${index + 1}. ` : '• '}
              </Text>
              <MarkedText size={14} style={styles.listText}>
                {text}
              </MarkedText>
            </View>
          ))}
        </View>
      );
    case 'infobox':
      return (
        <View style={styles.box}>
          <InfoBox type={item.boxType} message={item.text} icon={item.icon} />
        </View>
      );
    case 'divider':
      return (
        <View style={styles.divider}>
          <Divider height={item.height} width={item.width} color={item.color} style={item.style} />
        </View>
      );
  }
}

const line = { lineHeight: 20 };

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', padding: 5, marginRight: 16 },
  content: { paddingTop: 5, paddingHorizontal: 20, paddingBottom: 60 },
  icon: { alignSelf: 'center', marginTop: 6, marginBottom: 8 },
  title: { textAlign: 'center', lineHeight: 22, marginTop: 11, marginBottom: 13 },
  image: { alignSelf: 'center', maxWidth: '100%', borderRadius: 8, marginTop: 16, marginBottom: 24 },
  line,
  paragraph: { ...line, marginBottom: 8 },
  list: { gap: 4, marginBottom: 8 },
  listRow: { flexDirection: 'row', gap: 8 },
  listText: { ...line, flex: 1 },
  box: { marginVertical: 8, paddingVertical: 10 },
  divider: { marginVertical: 16 },
});
