import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { formatPriceTrendData, getLocaleForLanguage, parseLocaleNumber, type StepOperation } from '@/core/format';
import { system } from '@/platform/system';
import { selectText } from '@/platform/textSelection';
import { useSpoken } from '../../info/useSpoken';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { View } from '../../primitives/View';
import { FieldLabel } from '../fields/FieldLabel';
import { FIELD_HEIGHT, fieldStyles } from '../fields/fieldStyles';
import { KeyboardBar } from '../fields/KeyboardBar';
import { displayText, type NumberLimits, problemOf, step, typedText, typedValue } from './numberRules';
import { Stepper } from './Stepper';

export interface NumberInputProps extends NumberLimits {
  title?: string;
  /** Hides the title, which still names the control for screen readers. */
  hideTitle?: boolean;
  /** After how many lines the title is cut off, for fields that stand side by side. By default it wraps. */
  titleLines?: number;
  /** Read it with `parseLocaleNumber`: a fraction that the user has typed contains the language's decimal mark. */
  value?: string;
  setValue: (value: string | undefined) => void;
  hideRequiredIcon?: boolean;
  isDisabled?: boolean;
  /** Together with `setIsFree`, shows the "Free" toggle. The toggle works even if the field is disabled. */
  isFree?: boolean;
  setIsFree?: (isFree: boolean) => void;
  /** Shown in a yellow band while the value lies outside the warning bounds. A bound of 0 doesn't count. */
  warning?: string;
  minimumWarningValue?: number;
  maximumWarningValue?: number;
  onChangeTextCB?: (value: string | undefined) => void;
  /** Called when the user has typed and then left the field or pressed the done key. */
  onEndTyping?: () => void;
  onIncreaseCB?: (value: string) => void;
  onDecreaseCB?: (value: string) => void;
}

/** Some keyboards lack a minus: an iPhone's number pads have none, and Android's pad for whole numbers refuses it. */
function keyboardOf({ allowDecimal, allowNegative }: NumberLimits) {
  if (allowNegative) return system.isIOS ? 'numbers-and-punctuation' : 'numeric';
  return allowDecimal ? 'numeric' : 'number-pad';
}

export function NumberInput(props: NumberInputProps) {
  const { title, value, setValue, isDisabled, isFree, setIsFree } = props;
  const { colors, theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const keyboardBarId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const hasTyped = useRef(false);
  const [typed, setTyped] = useState<string>();

  const rules = { ...props, locale: getLocaleForLanguage(language) };
  const read = (text: string | undefined) => parseLocaleNumber(text, rules.locale);
  const problem = problemOf(value, rules);
  // If the value was last set by something other than typing, it is shown in place of the typed text.
  const isTyped = typed !== undefined && read(typedValue(typed, rules)) === read(value);
  const shown = isFocused && isTyped ? typed : displayText(value, isFocused, rules);

  const boundText = (bound: number) =>
    props.isCurrency ? `${formatPriceTrendData(bound, language.value)} ${currency?.symbol ?? ''}` : bound;
  const message =
    problem && problem.kind !== 'missing'
      ? `${problem.kind === 'tooLow' ? t.locale.not_get_lower : t.locale.not_get_upper} ${boundText(problem.bound)}`
      : undefined;
  const isUnusual =
    read(value) > (props.maximumWarningValue || Infinity) || read(value) < (props.minimumWarningValue || -Infinity);
  const warning = !message && isUnusual ? props.warning : undefined;
  useSpoken(message);
  const calmBorder = warning ? colors.yellow : colors.borderSecond;

  // A tap selects the text of a value that the user hasn't typed, so that the first key replaces it. If such a value
  // arrives after the tap, it is selected then. In a typed number other than 0, a tap only places the caret.
  const selectSuggestion = useEffectEvent(() => {
    if (isFocused && (!isTyped || !read(value))) selectText(input.current, shown.length);
  });
  useEffect(() => selectSuggestion(), [isFocused]);
  const suggestion = isTyped ? undefined : value;
  useEffect(() => {
    if (suggestion) selectSuggestion();
  }, [suggestion]);

  function type(text: string) {
    const next = typedValue(text, rules);
    hasTyped.current = true;
    setTyped(typedText(text, rules));
    setValue(next);
    props.onChangeTextCB?.(next);
  }

  function endTyping() {
    if (!hasTyped.current) return;
    hasTyped.current = false;
    setTyped(displayText(value, true, rules));
    props.onEndTyping?.();
  }

  function stepBy(operation: StepOperation) {
    const next = step(operation, value, rules);
    if (!next) return;
    setValue(next);
    (operation === 'increase' ? props.onIncreaseCB : props.onDecreaseCB)?.(next);
  }

  return (
    <View role="group" aria-label={title} style={fieldStyles.column}>
      {!!title && !props.hideTitle && (
        <FieldLabel
          isRequired={props.isRequired && !props.hideRequiredIcon}
          numberOfLines={props.titleLines}
          style={fieldStyles.label}
        >
          {title}
        </FieldLabel>
      )}
      <View
        backgroundColor={colors.inputBackground}
        borderColor={problem ? colors.red : calmBorder}
        style={[fieldStyles.box, styles.box]}
      >
        <Stepper
          label={`${title ?? ''} −`}
          icon="minus-small-2"
          disabled={isDisabled}
          onStep={() => stepBy('decrease')}
        />
        <TextInput
          ref={input}
          aria-label={title}
          value={shown}
          editable={!isDisabled}
          allowFontScaling={false}
          keyboardType={keyboardOf(props)}
          keyboardAppearance={theme}
          inputAccessoryViewID={keyboardBarId}
          onChangeText={type}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            endTyping();
          }}
          onSubmitEditing={endTyping}
          style={[
            fieldStyles.input,
            styles.input,
            isDisabled ? { color: colors.textLight, backgroundColor: colors.inputDisabled } : { color: colors.text },
          ]}
        />
        {isFree !== undefined && setIsFree && (
          <TouchableOpacity
            role="checkbox"
            aria-checked={isFree}
            hitSlop={0}
            onPress={() => setIsFree(!isFree)}
            backgroundColor={isFree ? colors.tavorinBlue : colors.backgroundSecond}
            style={styles.free}
          >
            <Text size={13} color={isFree ? colors.alwaysWhite : colors.inputIcon}>
              {t.locale.Serbest}
            </Text>
          </TouchableOpacity>
        )}
        <Stepper label={`${title ?? ''} +`} icon="plus-small" disabled={isDisabled} onStep={() => stepBy('increase')} />
        <KeyboardBar id={keyboardBarId} marginRight={15} />
      </View>
      {!!warning && (
        <View role="status" backgroundColor={colors.yellow} style={[styles.band, styles.warningBand]}>
          <Text size={13} color={colors.alwaysBlack}>
            {warning}
          </Text>
        </View>
      )}
      {!!message && (
        <View role="alert" backgroundColor={colors.red} style={styles.band}>
          <Text size={12} color={colors.white}>
            {message}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: FIELD_HEIGHT, alignItems: 'stretch', overflow: 'hidden' },
  input: { textAlign: 'center', paddingHorizontal: 2 },
  free: { width: 70, alignItems: 'center', justifyContent: 'center' },
  band: {
    alignSelf: 'flex-end',
    maxWidth: '100%',
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
  warningBand: { paddingVertical: 8, paddingHorizontal: 12 },
});
