import { useState } from 'react';

/**
 * State that belongs to a subject, which is plain data and compared as JSON. When the subject changes, the state starts
 * again from `initial`, before anything is drawn. A setter that is called after its subject has changed does nothing.
 */
export function useStateAbout<Value>(subject: unknown, initial: () => Value): [Value, (value: Value) => void] {
  const id = JSON.stringify([subject]);
  const [stored, setStored] = useState(() => ({ id, value: initial() }));
  const held = stored.id === id ? stored : { id, value: initial() };
  if (held !== stored) setStored(held);

  return [held.value, (value) => setStored((last) => (last.id === id ? { id, value } : last))];
}
