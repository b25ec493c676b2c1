import { useRef, useState } from 'react';
import { ActivityIndicator, type ScrollView, StyleSheet } from 'react-native';
import {
  AnimatedTabBar,
  Divider,
  Icon,
  Note,
  RichTextEditor,
  type RichTextEditorHandle,
  Select,
  Text,
  TextInput,
  TouchableOpacity,
  useConfirm,
  View,
} from '@/components';
import { type UserEdits, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { ALL_LANGUAGES, type LanguageOption, languageList, translateList } from '@/core/options';
import { type Step, useStableHandler, useWrite } from '@/core/requests';
import { translate } from '../api';
import { Section } from '../parts/Section';
import { SettingsPage } from '../parts/SettingsPage';
import {
  changedAboutDetails,
  editedDetails,
  inLanguage,
  LONGEST_ABOUT,
  replacesTexts,
  textEdit,
  translatedTexts,
  translationItems,
  usableTranslations,
} from './aboutTexts';
import { useSection } from './useSection';

/** The profile's slogan and description, in each of the four languages. */
export function AboutMe() {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const stored = useUserContext().user?.information.profile.aboutDetails;
  const [openedAt] = useState(() => new Date().toISOString());
  const [edited, setEdited] = useState(language);
  const [wantedTarget, setWantedTarget] = useState<number>(ALL_LANGUAGES);
  const { isBusy: isTranslating, run } = useWrite();
  const confirm = useConfirm();
  const page = useRef<ScrollView>(null);
  const editor = useRef<RichTextEditorHandle>(null);
  const descriptionTop = useRef(0);

  /**
   * Returns the text that is in the editor now. The editor reports its text only after a pause in the typing, and the
   * user may tap a button before that.
   */
  const latestTyping = useStableHandler((): UserEdits['about'] => {
    const draft = editor.current?.getDraft();
    return draft === undefined ? {} : textEdit('about', edited.value, draft);
  });

  const { edits, enter } = useSection({
    form: 'about',
    changes(profile, texts) {
      const aboutDetails = changedAboutDetails(profile.aboutDetails, texts);
      return aboutDetails && { aboutDetails, lastModifiedDate: profile.lastModifiedDate ?? openedAt };
    },
    draft: latestTyping,
    logLine: 'AboutMe: Error saving about me:',
  });

  const detail = inLanguage(editedDetails(stored, edits), edited.value);
  const about = detail?.about ?? '';
  const targets = translateList(edited, t);
  const target = targets.find(({ value }) => value === wantedTarget) ?? targets[0];

  function changeLanguage(next: LanguageOption) {
    enter(latestTyping());
    setEdited(next);
  }

  async function changeTranslate() {
    const before = editedDetails(stored, { ...edits, ...latestTyping() });
    const items = translationItems(inLanguage(before, edited.value), target?.value ?? ALL_LANGUAGES);
    if (items.length === 0) return;
    const { translate: action, translate_replaces: question } = t.locale;
    if (replacesTexts(items, before) && !(await confirm(action, question, action))) return;

    async function translateTexts(_: AbortSignal, step: Step) {
      const translations = usableTranslations(items, await translate(items, edited));
      await step(async () =>
        enter((held, { profile }) => {
          const typed = latestTyping();
          const now = editedDetails(profile.aboutDetails, { ...held, ...typed });
          return { ...typed, ...translatedTexts(translations, before, now) };
        }),
      );
    }
    await run(translateTexts, { logLine: 'Translation error:', failureMessage: t.locale.update_myprofile2 });
  }

  /** Once the keyboard is up, scrolls the page so that the keyboard does not cover the editor. */
  function handleWebViewFocus() {
    setTimeout(() => page.current?.scrollTo({ y: descriptionTop.current }), 300);
  }

  const counter = (
    <Text
      size={13}
      color={about.length > LONGEST_ABOUT ? colors.red : colors.textLight}
    >{`${about.length}/${LONGEST_ABOUT}`}</Text>
  );

  return (
    <SettingsPage keyboard ref={page} title={t.locale.consultant_yourAbout} intro={t.locale.about_me_intro}>
      <View>
        <AnimatedTabBar list={languageList} searchType={edited} setSearchType={changeLanguage} />
        <Note>{t.locale.about_me_tabs_info}</Note>
      </View>
      <Section title={t.locale.consultant_yourMotto} note={t.locale.about_me_slogan_info}>
        <TextInput
          aria-label={t.locale.consultant_yourMotto}
          placeholder={t.locale.consultant_yourMotto_placeholder}
          value={detail?.slogan ?? ''}
          onChangeText={(slogan) => enter(textEdit('slogan', edited.value, slogan))}
          autoCapitalize="words"
          maxLength={100}
          iconRight="star"
        />
      </Section>
      <Divider />
      <Section
        title={t.locale.opportDetail_explanation_h3}
        note={t.locale.about_me_editor_info}
        aside={counter}
        onLayout={({ nativeEvent }) => {
          descriptionTop.current = nativeEvent.layout.y;
        }}
      >
        <RichTextEditor
          key={edited.value}
          accessibilityLabel={t.locale.opportDetail_explanation_h3}
          ref={editor}
          value={about}
          maxLength={LONGEST_ABOUT}
          onFocus={handleWebViewFocus}
          onChange={(html) => enter(textEdit('about', edited.value, html))}
        />
      </Section>
      <Divider />
      <Section title={t.locale.translate_section_title} note={t.locale.about_me_translate_info}>
        <View style={styles.translateRow}>
          <Select
            type="half"
            sort
            title={t.locale.translate}
            options={targets}
            selected={target}
            setSelected={({ value }) => setWantedTarget(value)}
            containerStyle={styles.targets}
          />
          <TouchableOpacity
            aria-label={t.locale.translate}
            disabled={isTranslating}
            onPress={changeTranslate}
            backgroundColor={colors.tavorinBlue}
            style={styles.translate}
          >
            {isTranslating ? (
              <ActivityIndicator size="small" color={colors.white} />
            ) : (
              <Icon name="transition" color={colors.white} />
            )}
          </TouchableOpacity>
        </View>
      </Section>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  translateRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  targets: { flex: 3 },
  translate: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
