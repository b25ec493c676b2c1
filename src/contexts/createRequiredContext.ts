import { type Context, createContext, useContext } from 'react';

/** A context without a default value, and the hook that reads it and fails outside its provider. */
export function createRequiredContext<Value>(
  hookName: string,
  providerName: string,
): [Context<Value | undefined>, () => Value] {
  const RequiredContext = createContext<Value | undefined>(undefined);
  RequiredContext.displayName = providerName;

  function useRequiredContext() {
    const value = useContext(RequiredContext);
    if (value === undefined) throw new Error(`${hookName} must be used within a ${providerName}`);
    return value;
  }

  return [RequiredContext, useRequiredContext];
}
