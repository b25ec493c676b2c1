import { useEffect, useEffectEvent, useState } from 'react';
import { withDeadline } from '@/core/http';
import { useRequest } from '@/core/requests';
import type { TextKey } from '@/locales';

const TEST_DELAY_MS = 500;

interface VerifiedFieldOptions {
  value: string;
  /** What the field was opened with. It needs neither a test nor a code. */
  initialValue: string;
  isRequired: boolean;
  isWellFormed: boolean;
  malformedText: TextKey;
  /** Asks the servers about a well-formed value. Returns the text of their objection, if there is one. */
  test(signal: AbortSignal): Promise<{ objection?: TextKey }>;
  /** Whether a verified value is still verified if the user changes it and then enters the same value again. */
  remembersVerified: boolean;
  /** Without this function the value is not validated. */
  setIsValid?: (isValid: boolean) => void;
  /** Without this function there is no test and no code. */
  onVerified?: (isVerified: boolean) => void;
}

export interface VerifiedField {
  /** Why the value is not valid. */
  warning: TextKey | undefined;
  isTesting: boolean;
  offersCode: boolean;
  /**
   * Marks a value as verified once the user has entered the code that was sent to it. The field may hold another value
   * by now.
   */
  markVerified(value: string): void;
}

/** Validates an e-mail address or a phone number, and tells the form whether it is valid and verified. */
export function useVerifiedField(options: VerifiedFieldOptions): VerifiedField {
  const { value, initialValue, isRequired, isWellFormed, setIsValid, onVerified } = options;
  const [verifiedValue, markVerified] = useState('');
  if (!options.remembersVerified && verifiedValue && verifiedValue !== value) markVerified('');

  const isVerified = value ? value === verifiedValue || value === initialValue : !isRequired;
  const needsCode = !!onVerified && isWellFormed && !isVerified;
  const test = useRequest((signal) => withDeadline(options.test(signal)), {
    key: value,
    enabled: needsCode && !!setIsValid,
    debounce: TEST_DELAY_MS,
  });
  const objection = isVerified || isWellFormed ? test.data?.objection : options.malformedText;
  const warning = setIsValid && objection;

  const report = useEffectEvent(() => {
    setIsValid?.(!warning);
    onVerified?.(isVerified);
  });
  useEffect(() => report(), [value, warning, isVerified]);

  // A test that fails or hangs does not stop the user, who still has to prove the value by a code.
  return { warning, isTesting: test.isLoading, offersCode: needsCode && !warning && !test.isLoading, markVerified };
}
