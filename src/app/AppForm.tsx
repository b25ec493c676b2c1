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
 * Wraps an app-wide form. The form hides and shows together with the screen over which it was opened. When that screen
 * closes, the form stays open and belongs to the screen beneath. Each opening starts a new form.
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

/**
 * Renders its children only after the navigators have rendered. The tap that opens a form may also switch tabs, and the
 * form must then belong to the new tab.
 */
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
