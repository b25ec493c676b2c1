import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedTabBar, Icon, sharedStyles, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useStore, useThemeContext } from '@/contexts';
import { useChat } from '../ChatContext';
import { LogoBadge } from '../messages/LogoBadge';
import { promptTabList } from '../promptTabs';
import { useTypewriter } from './useTypewriter';

const SHORT_WINDOW = 720;

/** What an empty conversation shows: a greeting and example questions. */
export function Welcome({ isKeyboardShown }: { isKeyboardShown: boolean }) {
  const { windowHeight } = useThemeContext();
  const isCramped = isKeyboardShown && windowHeight <= SHORT_WINDOW;

  return (
    <View style={sharedStyles.flex1}>
      <View style={styles.intro}>
        {!isCramped && <LogoBadge size={84} glyphSize={46} />}
        <Greeting isHidden={isCramped} />
      </View>
      <Prompts />
    </View>
  );
}

function Greeting({ isHidden }: { isHidden: boolean }) {
  const greeting = useLanguageContext().t.locale.ilvar_how_can_i_help;
  const typed = useTypewriter(greeting, 5);

  return (
    <Text weight="bold" size={17} aria-label={greeting} style={[styles.greeting, isHidden && styles.invisible]}>
      {typed}
    </Text>
  );
}

function Prompts() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { prompts, submitMessage } = useChat();
  const { tab } = useStore(prompts);
  const chips = useRef<ScrollView>(null);
  const tabs = promptTabList(t);
  const selected = tabs.find(({ value }) => value === tab);

  useEffect(() => {
    chips.current?.scrollTo({ x: 0, animated: true });
  }, [tab]);

  return (
    <View>
      <AnimatedTabBar
        list={tabs}
        searchType={selected}
        setSearchType={({ value }) => prompts.set({ tab: value })}
        containerStyle={styles.tabs}
      />
      <ScrollView
        ref={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {selected?.content.map(({ message }) => (
          <TouchableOpacity
            key={message}
            aria-label={message}
            hitSlop={0}
            onPress={() => submitMessage(message)}
            backgroundColor={colors.backgroundSecond}
            borderColor={colors.borderLight}
            style={styles.chip}
          >
            <Icon name="spark" size={16} color={colors.tavorinRed} />
            <Text size={14} style={styles.prompt}>
              {message}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, overflow: 'hidden' },
  greeting: { minHeight: 24, paddingHorizontal: 40, textAlign: 'center' },
  invisible: { opacity: 0 },
  tabs: { paddingLeft: 5 },
  chips: { gap: 10, paddingHorizontal: 15, paddingVertical: 5 },
  chip: {
    maxWidth: 240,
    minHeight: 78,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 14,
  },
  prompt: { flexShrink: 1 },
});
