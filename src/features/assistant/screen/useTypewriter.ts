import { useEffect, useState } from 'react';

/**
 * Returns the text as if it were being typed, one character longer at every interval. A new text starts from nothing.
 */
export function useTypewriter(text: string, interval = 20): string {
  const [typed, setTyped] = useState({ text, length: 0 });
  const length = typed.text === text ? typed.length : 0;

  useEffect(() => {
    if (length >= text.length) return;
    const timer = setTimeout(() => setTyped({ text, length: length + 1 }), interval);
    return () => clearTimeout(timer);
  }, [text, length, interval]);

  return text.slice(0, length);
}
