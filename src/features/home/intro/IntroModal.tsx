import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Icon, OverlayWindow, ScrollView, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { setStorageItem } from '@/core/storage';
import { system } from '@/platform/system';
import { getSlides, type Slide } from './slides';
import { useIntroPermissions } from './useIntroPermissions';
import { usePager } from './usePager';

interface IntroModalProps {
  permissionIntroModal: boolean;
  setPermissionIntroModal: (isVisible: boolean) => void;
}

/** The slides of the first run. The only way out is the last one's button. */
export function IntroModal({ permissionIntroModal, setPermissionIntroModal }: IntroModalProps) {
  async function finish() {
    try {
      await setStorageItem('isPermissionsNotification', 'true');
      await setStorageItem('isPermissionsLocation', 'true');
      setPermissionIntroModal(false);
    } catch {
      // The failure has been logged. The intro stays, and the next press tries again.
    }
  }

  return (
    <OverlayWindow visible={permissionIntroModal} animationType="slide" aria-label="Tavorin" onRequestClose={() => {}}>
      <Intro onFinish={finish} />
    </OverlayWindow>
  );
}

function Intro({ onFinish }: { onFinish: () => void }) {
  const { t } = useLanguageContext();
  const { colors, windowWidth } = useThemeContext();
  const insets = useSafeAreaInsets();
  const requests = useIntroPermissions();
  const { scrollView, index, isLocked, turnTo, onScroll, takeOver } = usePager(windowWidth);
  const slides = getSlides(t);
  const isLast = index === slides.length - 1;
  const isDisabled = system.isIOS && isLocked;

  function leaveSlide() {
    const request = slides[index]?.onLeave;
    if (request) void requests[request]();
  }

  function next() {
    leaveSlide();
    turnTo(index + 1);
  }

  function beginDrag() {
    leaveSlide();
    takeOver();
  }

  return (
    <View testID="intro" backgroundColor={colors.backgroundSecond} style={[styles.page, { paddingTop: insets.top }]}>
      <View style={styles.logo}>
        <Icon name="tavorin-full" size={37} color={colors.tavorinRed} />
      </View>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={beginDrag}
        style={styles.pager}
      >
        {slides.map((slide, at) => (
          <SlidePage key={slide.key} slide={slide} isShown={at === index} />
        ))}
      </ScrollView>
      <View style={[styles.controls, { bottom: insets.bottom + 30 }]}>
        <View style={sharedStyles.flex1}>
          {index > 0 && (
            <Button variant="tertiary" disabled={isDisabled} onPress={() => turnTo(index - 1)}>
              {t.locale.back}
            </Button>
          )}
        </View>
        <View style={styles.dots}>
          {slides.map(({ key }, at) => (
            <View
              key={key}
              backgroundColor={at === index ? colors.tavorinBlue : colors.textDisabled}
              style={styles.dot}
            />
          ))}
        </View>
        <View style={sharedStyles.flex1}>
          <Button disabled={isDisabled} onPress={isLast ? onFinish : next}>
            {isLast ? t.locale.ok : t.locale.next}
          </Button>
        </View>
      </View>
    </View>
  );
}

function SlidePage({ slide: { Picture, text, text2 }, isShown }: { slide: Slide; isShown: boolean }) {
  const { colors, windowWidth, windowHeight } = useThemeContext();
  const { bottom } = useSafeAreaInsets();

  return (
    <ScrollView
      aria-hidden={!isShown}
      style={{ width: windowWidth }}
      contentContainerStyle={[styles.slide, { paddingBottom: bottom + 100 }]}
    >
      <View style={[styles.picture, { width: windowWidth, maxHeight: windowHeight * 0.45 }]}>
        <View style={StyleSheet.absoluteFill}>
          <Picture />
        </View>
      </View>
      <View style={styles.texts}>
        <Text role="heading" size={17} weight="bold" style={styles.text}>
          {text}
        </Text>
        <Text size={16} color={colors.textLight} style={styles.text}>
          {text2}
        </Text>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  logo: { marginVertical: 20 },
  // The window focuses the pager when it opens, which must not draw a ring around the slides.
  pager: { width: '100%', outlineStyle: 'solid', outlineWidth: 0 },
  slide: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  // The picture takes the room that the texts leave. Its content is positioned absolutely, since Yoga would otherwise
  // never make the picture smaller than its content.
  picture: { flexGrow: 1, minHeight: 150 },
  // As high as the longest text, so that the picture keeps its place from slide to slide.
  texts: { minHeight: 140, gap: 20 },
  text: { maxWidth: 520, paddingHorizontal: 30, textAlign: 'center', lineHeight: 24 },
  controls: {
    position: 'absolute',
    width: '100%',
    maxWidth: 560,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 20,
  },
  dots: { flexDirection: 'row', gap: 5 },
  dot: { width: 15, height: 8, borderRadius: 4 },
});
