import { useState } from 'react';

/** A form's values, and the function that changes some of them. */
export function useFields<Form extends object>(initial: Form) {
  const [form, setForm] = useState(initial);
  return [form, (changes: Partial<Form>) => setForm((current) => ({ ...current, ...changes }))] as const;
}
