import { type PropsWithChildren, Suspense, use } from 'react';

const never = new Promise<never>(() => {});
const Pause = () => use(never);

/** Takes its children off the screen, and leaves them their state and their effects: a request is still answered. */
export const Pausable = ({ isPaused, children }: PropsWithChildren<{ isPaused: boolean }>) => (
  <Suspense fallback={null}>
    {isPaused && <Pause />}
    {children}
  </Suspense>
);
