import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedTabBar, OverlayWindow, View } from '@/components';
import { useLanguageContext, useMapContext, useSearchContext, useThemeContext, useUserContext } from '@/contexts';
import { getLastSelectedTab, storeLastTab } from './lastTab';
import { type SearchOption, searchOptionList } from './searchOptionList';
import { useStripColors } from './useStripColors';

const RESTORE_DELAY_MS = 100;

/** The search window. The app holds one, which every search bar opens through the search context. */
export function SearchModal() {
  const { t } = useLanguageContext();
  const { isModalVisible, setIsModalVisible } = useSearchContext();

  return (
    <OverlayWindow
      visible={isModalVisible}
      animationType="fade"
      aria-label={t.locale.search}
      onRequestClose={() => setIsModalVisible(false)}
    >
      <SearchTabs />
    </OverlayWindow>
  );
}

function SearchTabs() {
  const { t } = useLanguageContext();
  const { colors, theme } = useThemeContext();
  const { isLogin } = useUserContext();
  const { country, city } = useMapContext();
  const { isModalVisible, origin, searchType, setSearchType } = useSearchContext();
  const strip = useStripColors();
  const insets = useSafeAreaInsets();

  const list = searchOptionList(t, country, isLogin);
  const tab = list.find(({ value }) => value === searchType) ?? list[0];

  const restoreTab = useEffectEvent(async () => setSearchType(await getLastSelectedTab(list, !!city)));
  useEffect(() => {
    if (!isModalVisible) return;
    const timer = setTimeout(() => restoreTab(), RESTORE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isModalVisible]);

  function pick(option: SearchOption) {
    setSearchType(option.value);
    storeLastTab(option);
  }

  return (
    <View testID="search-modal" backgroundColor={colors.backgroundSecond} style={styles.window}>
      <StatusBar style={origin.isInternal && theme === 'light' ? 'dark' : 'light'} />
      <View backgroundColor={strip.background} style={{ paddingTop: insets.top }}>
        <AnimatedTabBar
          list={list}
          searchType={tab}
          setSearchType={pick}
          showEdgeFade={false}
          textColor={strip.text}
          lineColor={strip.line}
          containerStyle={styles.tabs}
        />
      </View>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}
      >
        {tab && <tab.content />}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  tabs: { paddingLeft: 5 },
});
