/*
 * Lays out a scrolling page of translated texts: a picture with the headline on it, a highlighted
 * pill, two numbered lists and the steps. The lists are built from the current language file on
 * each render and handed to `FeatureList`, so a change of language reaches them without any state
 * here.
 */
import { ImageBackground } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Layout, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { LanguageFile } from '@/locales';
import { FeatureList } from './FeatureList';

/**
 * React Native resolves `require` of an image to a numeric asset id while bundling, so the path
 * must be a literal.
 */
const familyPicture: number = require('@/assets/images/family.jpg');

const STEPS = ['Step 1 image', 'Step 2 image', 'Step 5 image'];

/**
 * A function and not a constant, because the texts depend on the language in use. `FeatureList`
 * numbers by position, not by key: `consultant_h35` is shown as 4 and `consultant_h34` as 5.
 */
const whyRealEstateAgentList = ({ locale }: LanguageFile) => [
  locale.consultant_h31,
  locale.consultant_h32,
  locale.consultant_h33,
  locale.consultant_h35,
  locale.consultant_h34,
];

/**
 * The first item joins two texts with a space, so seven texts make six numbered rows.
 */
const whyTavorinExpertAdvisorList = ({ locale }: LanguageFile) => [
  `${locale.consultant_h41} ${locale.consultant_h411}`,
  locale.consultant_h42,
  locale.consultant_h43,
  locale.consultant_h46,
  locale.consultant_h44,
  locale.consultant_h45,
];

/** Tells an owner why to sell through an agent. */
export function SellWithAgent() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // For the texts on the picture and in the pill. The other texts pass no colour and keep the
  // default of `Text`.
  const white = colors.alwaysWhite;

  return (
    <Layout scroll bottomEdge header={{ title: 'Danışmanla Sat', left: 'back' }}>
      <ImageBackground source={familyPicture} contentFit="cover" style={styles.picture}>
        <Text role="heading" size={24} weight="bold" color={white}>
          {t.locale.consultant_h1}
        </Text>
        <Text type="h6" color={white}>
          {t.locale.valuation_consult2}
        </Text>
        <Text color={white}>{t.locale.consultant_p}</Text>
      </ImageBackground>

      <View style={sharedStyles.pageContainer}>
        <View backgroundColor={colors.tavorinBlue} style={styles.pill}>
          <Text size={20} weight="bold" color={white} style={sharedStyles.textAlignCenter}>
            <Text size={20} weight="semiBold" color={white} style={styles.underlined}>
              {t.locale.consultant_p2}
            </Text>
            {` ${t.locale.consultant_p3}`}
          </Text>
        </View>
        <Text size={16}>{t.locale.consultant_p4}</Text>

        <Text type="h6" role="heading">
          {t.locale.consultant_p4}
        </Text>
        <FeatureList items={whyRealEstateAgentList(t)} />

        <Text type="h6" role="heading">
          {t.locale.consultant_h3}
        </Text>
        <FeatureList items={whyTavorinExpertAdvisorList(t)} />

        {STEPS.map((line, position) => (
          <View key={line} style={sharedStyles.alignItemsCenter}>
            <Text size={18} weight="semiBold">{`${position + 1}. `}</Text>
            <Text>{line}</Text>
          </View>
        ))}
      </View>
    </Layout>
  );
}

/**
 * `flex-end` puts the texts at the bottom of the picture, whose fixed height does not grow with
 * longer translations.
 */
const styles = StyleSheet.create({
  picture: { height: 350, justifyContent: 'flex-end', gap: 8, padding: 20 },
  pill: { paddingVertical: 15, paddingHorizontal: 25, borderRadius: 40 },
  underlined: { textDecorationLine: 'underline' },
});
