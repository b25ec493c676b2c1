import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { HomeScreenCovered, useHomeScreen } from '@/core/navigation';
import { DetachableLayer } from '@/platform/DetachableLayer';
import { ModalBoundary } from './boundaries/ModalBoundary';

interface AppFormProps {
  /** What the form was opened with: a new value at each opening, and null while the form is closed. */
  opening: unknown;
  onClose: () => void;
}

/**
 * Wraps an app-wide form. It is hidden and shown with the screen it was opened over, and passes to the screen beneath
 * when that one closes. Opening it again starts a new form.
 */
export function AppForm({ opening, onClose, children }: PropsWithChildren<AppFormProps>) {
  const [last, setLast] = useState<{ opening: unknown; count: number }>({ opening: null, count: 0 });
  if (opening !== last.opening) setLast({ opening, count: last.count + (opening === null ? 0 : 1) });
  if (last.count === 0) return null;

  return (
    <ModalBoundary key={last.count} onClose={onClose}>
      <OnceNavigated>
        <OverHomeScreen onGone={() => opening !== null && onClose()}>{children}</OverHomeScreen>
      </OnceNavigated>
    </ModalBoundary>
  );
}

/** One tap may open a form and lead to another tab. That tab is in front only once the navigators have rendered. */
function OnceNavigated({ children }: PropsWithChildren) {
  const [hasNavigated, setHasNavigated] = useState(false);
  useEffect(() => setHasNavigated(true), []);
  return hasNavigated && children;
}

function OverHomeScreen({ onGone, children }: PropsWithChildren<{ onGone: () => void }>) {
  const standing = useHomeScreen();
  const isCovered = standing !== 'inFront';
  const isGone = standing === 'gone';
  const close = useEffectEvent(onGone);
  useEffect(() => {
    if (isGone) close();
  }, [isGone]);

  return (
    <DetachableLayer isDetached={isCovered}>
      <HomeScreenCovered value={isCovered}>{children}</HomeScreenCovered>
    </DetachableLayer>
  );
}
