import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStableHandler } from '@/core/requests';

/** Calls the handler whenever the user returns to this screen from another one. */
export function useOnReturn(handler: () => unknown): void {
  const onReturn = useStableHandler(handler);
  const hasLeft = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) onReturn();
      return () => {
        hasLeft.current = true;
      };
    }, [onReturn]),
  );
}
