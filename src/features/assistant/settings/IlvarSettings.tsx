import { StyleSheet, View } from 'react-native';
import { Button, Divider, FieldLabel, Layout, LoadingIndicator, Note, Select, sharedStyles } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import {
  ilvarGenderList,
  ilvarMoodList,
  languageList,
  openAIVoiceList,
  type VoiceGender,
  type VoiceMood,
} from '@/core/options';
import type { LanguageFile } from '@/locales';
import { useVoiceTest } from './useVoiceTest';

const HEADER = { left: 'back', title: 'Ilvar' } as const;

const enterKeyOptions = (t: LanguageFile) =>
  [
    { label: t.locale.line_break, value: 'lineBreak' },
    { label: t.locale.send_message, value: 'sendMessage' },
  ] as const;

export function IlvarSettings() {
  const { t } = useLanguageContext();
  const { isIlvarSettingsLoading, ilvarLangCode, setIlvarLangCode, ilvarEnterKeyBehavior, setIlvarEnterKeyBehavior } =
    useUserContext();
  const enterKeys = enterKeyOptions(t);

  if (isIlvarSettingsLoading) {
    return (
      <Layout header={HEADER} style={styles.loading}>
        <LoadingIndicator />
      </Layout>
    );
  }

  return (
    <Layout header={HEADER} scroll contentContainerStyle={sharedStyles.settingsPage}>
      <View style={sharedStyles.gap10}>
        <Select
          type="half"
          label={t.locale.ilvar_dictation_language}
          options={languageList}
          selected={languageList.find(({ isoCode }) => isoCode === ilvarLangCode)}
          setSelected={({ isoCode }) => setIlvarLangCode(isoCode)}
        />
        <Note>{t.locale.ilvar_language_description}</Note>
      </View>
      <Divider />
      <VoiceChoice />
      <Divider />
      <View style={sharedStyles.gap10}>
        <Select
          type="half"
          label={t.locale.ilvar_enter_key_behavior}
          options={enterKeys}
          selected={enterKeys.find(({ value }) => value === ilvarEnterKeyBehavior)}
          setSelected={({ value }) => setIlvarEnterKeyBehavior(value)}
        />
        <Note>{t.locale.ilvar_enter_key_description}</Note>
      </View>
    </Layout>
  );
}

function VoiceChoice() {
  const { t } = useLanguageContext();
  const { ilvarVoice, setIlvarVoice } = useUserContext();
  const { isTesting, testSelectedVoice, stopTest } = useVoiceTest();
  const voices = openAIVoiceList(t);
  const genders = ilvarGenderList(t);
  const moods = ilvarMoodList(t);
  const current = voices.find(({ value }) => value === ilvarVoice);

  /**
   * Stores the voice with this gender and mood. If the voice stored before is not in the list, `gender` or `mood` is
   * undefined. No voice is found then, and the default voice is stored.
   */
  function choose(gender: VoiceGender | undefined, mood: VoiceMood | undefined) {
    stopTest();
    void setIlvarVoice(voices.find((voice) => voice.gender === gender && voice.mood === mood)?.value);
  }

  return (
    <View style={sharedStyles.gap10}>
      <FieldLabel>{t.locale.ilvar_voice}</FieldLabel>
      <Select
        type="half"
        title={t.locale.ilvar_gender}
        options={genders}
        selected={genders.find(({ value }) => value === current?.gender)}
        setSelected={({ value }) => choose(value, current?.mood)}
      />
      <Select
        type="half"
        title={t.locale.ilvar_mood}
        options={moods}
        selected={moods.find(({ value }) => value === current?.mood)}
        setSelected={({ value }) => choose(current?.gender, value)}
      />
      <Button
        variant="tertiary"
        disabled={isTesting || !ilvarVoice}
        isLoading={isTesting}
        onPress={() => ilvarVoice && testSelectedVoice(t.locale.test_voice_sample, ilvarVoice)}
      >
        {t.locale.test_voice}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { justifyContent: 'center' },
});
