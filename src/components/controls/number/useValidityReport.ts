import { useEffect, useEffectEvent, useId } from 'react';

export interface ValidityReport {
  /** This field's key in the reports. */
  defaultKey?: string;
  /** Told whether the field is valid, at first and after every change. Wins over `setError`. */
  onError?: (isValid: boolean, fieldKey: string) => void;
  /**
   * The state setter of the form's list of invalid fields. It is given an update and not a list, because several
   * fields report in the same render.
   */
  setError?: (update: (invalidKeys: string[]) => string[]) => void;
}

/** Keeps the form informed of a field's validity. A field that leaves the screen no longer holds the form. */
export function useValidityReport(
  isValid: boolean,
  checkedInput: string,
  { defaultKey, onError, setError }: ValidityReport,
) {
  const ownKey = useId();
  const key = defaultKey ?? ownKey;

  const report = useEffectEvent((fieldKey: string, valid: boolean) => {
    if (onError) return onError(valid, fieldKey);
    setError?.((keys) => {
      if (keys.includes(fieldKey) !== valid) return keys;
      return valid ? keys.filter((other) => other !== fieldKey) : [...keys, fieldKey];
    });
  });

  useEffect(() => report(key, isValid), [key, isValid, checkedInput]);
  useEffect(() => () => report(key, true), [key]);
}
