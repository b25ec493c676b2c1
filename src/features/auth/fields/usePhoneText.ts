import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { parsePhoneNumber } from '@/core/text';
import { dialCodeOf, formatTyped, getCode, withoutBlanks } from './phoneText';

/** The field shows the number formatted, and its parent holds it without blanks. */
export function usePhoneText(phone: string, setPhone: (phone: string) => void) {
  const { geoMap } = useUserContext();
  const { language } = useLanguageContext();
  const [country, setCountry] = useState(() => getCode(geoMap, language.value));
  const [text, setText] = useState('');
  const [seenPhone, setSeenPhone] = useState('');
  const [initialNumber, setInitialNumber] = useState('');

  // Only a new number fills the field, so one that the user has deleted does not come back.
  if (phone !== seenPhone) {
    setSeenPhone(phone);
    if (phone.length > 1 && !text) {
      const ownCountry = dialCodeOf(phone);
      const formatted = parsePhoneNumber(phone, ownCountry?.value);
      setCountry(ownCountry);
      setText(formatted);
      setInitialNumber(initialNumber || withoutBlanks(formatted));
    }
  }

  const number = withoutBlanks(text);
  const report = useEffectEvent(setPhone);
  useEffect(() => void report(number), [number]);

  return {
    text,
    number,
    initialNumber,
    country,
    setCountry,
    type: (typed: string) => setText(formatTyped(typed, country)),
  };
}
