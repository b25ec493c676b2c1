import type { ComponentType, PropsWithChildren } from 'react';

/** One provider made of many. The first is the outermost, so each can read the contexts listed before it. */
export function nestProviders(providers: readonly ComponentType<PropsWithChildren>[]) {
  return function Providers({ children }: PropsWithChildren) {
    return providers.reduceRight((inner, Provider) => <Provider>{inner}</Provider>, children);
  };
}
