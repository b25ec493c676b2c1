export { ChoiceField, MultipleChoiceField } from './ChoiceField';
export { codesOf, knownCode, storedCode, storedCodes } from './codes';
export {
  createForm,
  createValidity,
  type Form,
  type FormProps,
  useForm,
  useShownField,
  useStepLoading,
  useValues,
  type Validity,
  type WatchedFields,
} from './createForm';
export { FormSection } from './FormSection';
export { decimalNumber, fieldText, wholeNumber, withUnit } from './fieldTexts';
export { NumberField, type NumberFieldSettings, type Warning } from './NumberField';
