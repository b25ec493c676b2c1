import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { parsePhoneNumber } from '@/core/text';
import { type DialCodeOption, dialCodeOf, formatTyped, getCode, typedPart, withoutBlanks } from './phoneText';

/**
 * The field shows the number formatted, and its parent gets it without blanks. A number that was typed without a dial
 * code gets the code of the chosen country, or else the one from `getCode`. If `getCode` returns another code while the
 * field holds a number, that code is not used until the field is empty.
 */
export function usePhoneText(phone: string, setPhone: (phone: string) => void) {
  const { geoMap } = useUserContext();
  const { language } = useLanguageContext();
  const [choice, setChoice] = useState<{ country: DialCodeOption | undefined }>();
  const [typed, setTyped] = useState('');
  const [seenPhone, setSeenPhone] = useState('');
  const [initialNumber, setInitialNumber] = useState('');

  // Only a change of `phone` fills the field, so a number that the user has deleted does not come back.
  if (phone !== seenPhone) {
    setSeenPhone(phone);
    if (phone.length > 1 && !typed) {
      const country = dialCodeOf(phone);
      const formatted = parsePhoneNumber(phone, country?.value);
      setChoice({ country });
      setTyped(formatted);
      setInitialNumber(initialNumber || withoutBlanks(formatted));
    }
  }

  const deviceCountry = getCode(geoMap, language.value);
  const [presumed, setPresumed] = useState(deviceCountry);
  const country = choice ? choice.country : presumed;
  const text = formatTyped(typed, country);
  if (!text && presumed !== deviceCountry) setPresumed(deviceCountry);

  const number = withoutBlanks(text);
  const report = useEffectEvent(setPhone);
  useEffect(() => void report(number), [number]);

  return {
    text,
    number,
    initialNumber,
    country,
    setCountry: (chosen: DialCodeOption) => setChoice({ country: chosen }),
    type: (next: string) => setTyped(typedPart(next, { typed, text, country })),
  };
}
