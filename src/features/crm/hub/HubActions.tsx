import { useEffect, useRef } from 'react';
import { AnimatedActionButton, useTabActions } from '@/components';
import { useCalendarContext, useLanguageContext, useThemeContext } from '@/contexts';
import { crmActionList } from '@/core/actions';
import { navigate } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';
import type { SubTab } from './subTabs';

/** `Alarm` ignores a press this soon after a change of sub-tab: it was meant for the button that was there before. */
const SETTLING_MS = 200;

const mainActions = { agenda: 'addEvent', contact: 'addContact', alert: 'setAlarm', summary: 'addEvent' } as const;

export function HubActions({ subTab }: { subTab: SubTab }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { createEventWithForm } = useCalendarContext();
  const tabActions = useTabActions();
  const isSettling = useSettling();
  const callbacks = {
    ...tabActions,
    // On the agenda, a new event takes the category that the agenda is filtered by.
    Event: () => createEventWithForm(subTab === 'agenda' ? {} : null),
    Alarm: () => isSettling() || navigate('AlertAdd'),
  };

  return (
    <AnimatedActionButton
      {...crmActionList(t, colors, callbacks, mainActions[subTab])}
      initiallyShrinked={subTab === 'agenda' || subTab === 'summary'}
    />
  );
}

function useSettling() {
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = performance.now();
  }, []);
  return useStableHandler(() => performance.now() - shownAt.current < SETTLING_MS);
}
