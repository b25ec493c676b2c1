import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { HtmlView, ShimmerPlaceholder, Text, View } from '@/components';
import { useDataContext, useLanguageContext, useThemeContext } from '@/contexts';
import { getLanguageCodeString, safeOpenURL, shareContent } from '@/core/links';
import { showMessage } from '@/core/messages';
import { goBack, useScreenParams } from '@/core/navigation';
import { useRequest } from '@/core/requests';
import { ArticleHeader, PHOTO_HEIGHT } from './ArticleHeader';
import { getDetail } from './api';
import { articleLink } from './articleLink';
import { EditDate } from './EditDate';

export function BlogDetail() {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { setUrlForBack } = useDataContext();
  const { name, language: linkLanguage } = useScreenParams('BlogDetail');
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  const articleLanguage = getLanguageCodeString(linkLanguage) ?? language.value;
  const {
    data: article,
    setData,
    reload,
  } = useRequest((signal) => getDetail(articleLanguage, name, signal), {
    key: [articleLanguage, name],
    onError(error) {
      console.error('Error fetching blog detail:', error);
      showMessage({ message: t.locale.error, type: 'danger' });
    },
  });
  const detail = article?.details?.[0];

  /** A page that has never shown is not tried again: it would fail without end. */
  function dropArticle(wasShown: boolean) {
    setData(() => undefined);
    if (wasShown) void reload();
  }

  function leave() {
    setUrlForBack(null);
    goBack();
  }

  function share() {
    if (!detail) return;
    // A failure is logged by the share sheet's wrapper.
    shareContent({ title: detail.title, message: detail.excerpt, url: articleLink(detail.name, language.value) }).catch(
      () => {},
    );
  }

  /** Another article takes this one's place; any other page leaves a way back here. */
  async function followLink(address: string, type: 'link' | 'linkForBack') {
    if (!address) return console.error('Error opening URL');
    if (type === 'link') {
      goBack();
      setTimeout(() => safeOpenURL(t, address, colors), 100);
      return;
    }
    await safeOpenURL(t, address, colors);
    if (detail) setUrlForBack(`blog|${detail.name}|${detail.title}`);
  }

  return (
    <View backgroundColor={colors.background} style={styles.screen}>
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16} scrollEnabled={isScrollEnabled}>
        {article && detail && (
          <View style={styles.article}>
            <Text role="heading" type="h1">
              {detail.title}
            </Text>
            <EditDate date={article.lastEditDate} size={14} />
            <View borderColor={colors.tavorinRed} style={styles.quote}>
              <Text size={17} weight="semiBold">
                {detail.excerpt}
              </Text>
            </View>
            <HtmlView
              key={detail.name}
              html={detail.content}
              accessibilityLabel={detail.title}
              fontSize={16}
              placeholder={<ShimmerPlaceholder theme="blogText" length={240} radius={5} />}
              onLink={followLink}
              onError={dropArticle}
              onScrollEnabledChange={setIsScrollEnabled}
            />
          </View>
        )}
      </Animated.ScrollView>
      <ArticleHeader detail={detail} scrollOffset={scrollOffset} onBack={leave} onShare={share} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  article: {
    width: '100%',
    maxWidth: 720,
    alignSelf: 'center',
    marginTop: PHOTO_HEIGHT,
    padding: 24,
    paddingBottom: 80,
    gap: 16,
  },
  quote: { paddingLeft: 12, borderLeftWidth: 2 },
});
