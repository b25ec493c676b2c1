import { type PropsWithChildren, Suspense, use } from 'react';

const never = new Promise<never>(() => {});
const Pause = () => use(never);

/** Hides its children but keeps their state and their effects, so that they still receive the answer to a request. */
export const Pausable = ({ isPaused, children }: PropsWithChildren<{ isPaused: boolean }>) => (
  <Suspense fallback={null}>
    {isPaused && <Pause />}
    {children}
  </Suspense>
);
