import { useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeInput, Pressable, StyleSheet, View } from 'react-native';
import { CheckBox, Divider, OnLoadImage, StarRating, sharedStyles, Text, TextInput } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { avatarOrDefault } from '@/core/domain/agents';
import { formatDateString } from '@/core/format';
import { RatingPage } from './RatingPage';
import { bylineOf, MAX_STARS, overallScore, RatingStep } from './rating';
import type { RatingWizard } from './useRatingWizard';

const MAX_COMMENT_LENGTH = 2000;

const nameField = { isRequired: true, autoCapitalize: 'words', returnKeyType: 'next' } as const;

export function CommentStep({ wizard: { rating, change, setStep, isSending, send } }: { wizard: RatingWizard }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const surnameInput = useRef<NativeInput>(null);
  const commentInput = useRef<NativeInput>(null);
  const canSend = rating.confirmsPolicy && rating.text.trim() !== '';

  return (
    <RatingPage
      title={t.locale.agent_your_comment}
      buttons={[
        { children: t.locale.agent_back, onPress: () => setStep(RatingStep.Scores) },
        { children: t.locale.agent_complete, disabled: !canSend, isLoading: isSending, onPress: send },
      ]}
    >
      <Text size={14} color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {t.locale.control_comment}
      </Text>
      <Divider />
      <Author score={overallScore(rating)} />
      {!isLogin && (
        <>
          <TextInput
            {...nameField}
            placeholder={t.locale.rg_name}
            value={rating.name}
            onChangeText={(name) => change({ name })}
            onSubmitEditing={() => surnameInput.current?.focus()}
          />
          <TextInput
            {...nameField}
            innerRef={surnameInput}
            placeholder={t.locale.rg_surname}
            value={rating.surname}
            onChangeText={(surname) => change({ surname })}
            onSubmitEditing={() => commentInput.current?.focus()}
          />
        </>
      )}
      <Text size={12} color={colors.textLight} style={styles.counter}>
        {`${rating.text.length}/${MAX_COMMENT_LENGTH}`}
      </Text>
      <TextInput
        multiline
        innerRef={commentInput}
        maxLength={MAX_COMMENT_LENGTH}
        placeholder={t.locale.agent_comment_message}
        value={rating.text}
        onChangeText={(text) => change({ text })}
        textInputContainerStyle={styles.comment}
      />
      <CheckBox
        isRequired
        label={t.locale.agent_comment_policy}
        state={rating.confirmsPolicy}
        stateFunc={(confirmsPolicy) => change({ confirmsPolicy })}
        containerStyle={styles.box}
      />
      <CheckBox
        label={t.locale.publish_comment_name}
        state={rating.hidesName}
        stateFunc={(hidesName) => change({ hidesName })}
        containerStyle={styles.box}
      />
    </RatingPage>
  );
}

/** The head of the comment, as it will be published. */
function Author({ score }: { score: number }) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();
  const profile = useUserContext().user?.information.profile;
  const [today] = useState(Date.now);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.author}>
      {profile && <OnLoadImage uri={avatarOrDefault(profile.avatarUrl)} style={styles.avatar} />}
      <View style={styles.byline}>
        {profile && <Text weight="semiBold">{bylineOf(profile)}</Text>}
        <StarRating showText rate={score.toFixed(1)} maxRate={MAX_STARS} color={colors.tavorinBlue} />
      </View>
      <Text size={13} color={colors.textLight}>
        {formatDateString(today, language)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
  byline: { flex: 1, gap: 3 },
  counter: { alignSelf: 'flex-end', marginBottom: -10 },
  comment: { height: 150, maxHeight: 150 },
  box: { flexGrow: 0 },
});
