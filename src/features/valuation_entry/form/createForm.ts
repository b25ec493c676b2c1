import { useLayoutEffect, useState } from 'react';
import { createStore, type Store, useStore } from '@/contexts';

/** What keeps a form from going on. */
export type Validity = Store<{
  /** The step's fields are not there yet, so none of them can object. */
  isStepLoading: boolean;
  /** The number fields on screen whose value is missing or out of bounds. They report themselves. */
  error: string[];
  setError: (update: (error: string[]) => string[]) => void;
}>;

/**
 * The values of one form, kept outside React so that a keystroke renders only what reads that value. A choice is held
 * as its code, a number as its field's text, and "" is an empty field.
 */
export interface Form<Values> {
  get(): Values;
  subscribe(listener: () => void): () => void;
  /** Writes what somebody knows about the property: the user, a listing, the cadastre. */
  set(changes: Partial<Values>): void;
  /** Writes guesses, which a better guess may replace. */
  setDefaults(changes: Partial<Values>): void;
  /** `set` and `setDefaults` for only those values that are an empty text, or that nobody has set. */
  fill(changes: Partial<Values>): void;
  suggest(changes: Partial<Values>): void;
  /** Whether the value was last written by `set`. */
  isSet(name: keyof Values): boolean;
  validity: Validity;
}

export interface FormProps<Values> {
  form: Form<Values>;
}

function pickValues<Values>(values: Partial<Values>, isKept: (value: unknown, name: keyof Values) => boolean) {
  const kept: Partial<Values> = {};
  for (const name in values) if (isKept(values[name], name)) kept[name] = values[name];
  return kept;
}

/** Leaves out what a source doesn't say, so that writing the rest empties nothing. */
export function givenValues<Values>(values: { [Name in keyof Values]: Values[Name] | undefined }): Partial<Values> {
  return pickValues<Values>(values, (value) => value !== undefined);
}

export function createValidity(): Validity {
  return createStore(({ get, set }) => ({
    isStepLoading: false,
    error: [],
    setError: (update) => set({ error: update(get().error) }),
  }));
}

export function createForm<Values extends object>(initial: Values, validity = createValidity()): Form<Values> {
  const store = createStore(() => initial);
  const setNames = new Set<PropertyKey>();

  function set(changes: Partial<Values>) {
    for (const name of Object.keys(changes)) setNames.add(name);
    store.set(changes);
  }

  function setDefaults(changes: Partial<Values>) {
    for (const name of Object.keys(changes)) setNames.delete(name);
    store.set(changes);
  }

  const whereOpen = (changes: Partial<Values>) =>
    pickValues(changes, (_, name) => !setNames.has(name) || store.get()[name] === '');

  return {
    get: store.get,
    subscribe: store.subscribe,
    set,
    setDefaults,
    fill: (changes) => set(whereOpen(changes)),
    suggest: (changes) => setDefaults(whereOpen(changes)),
    isSet: (name) => setNames.has(name),
    validity,
  };
}

/** A form that lives as long as the component. It doesn't render the component: `useValues` does. */
export function useForm<Values extends object>(initial: () => Values, validity?: Validity): Form<Values> {
  const [form] = useState(() => createForm(initial(), validity));
  return form;
}

/** Holds the form while a step loads, from the step's first frame: a double tap's second comes right after it. */
export function useStepLoading({ validity }: Pick<Form<unknown>, 'validity'>, isLoading: boolean): void {
  useLayoutEffect(() => {
    if (!isLoading) return;
    validity.set({ isStepLoading: true });
    return () => validity.set({ isStepLoading: false });
  }, [validity, isLoading]);
}

/** The form's values. The component renders again only when one that it has read changes. */
export function useValues<Values extends object>(form: Form<Values>): Values {
  return useStore(form);
}
