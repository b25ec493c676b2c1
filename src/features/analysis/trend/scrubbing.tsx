import { createContext, type PropsWithChildren, use, useState } from 'react';
import { TavorinChart, type TavorinChartData } from '@/components';
import { HoldScrollContext } from '../screen/AnalysisPage';

const IndexContext = createContext<number | undefined>(undefined);
const SetIndexContext = createContext<(index: number | undefined) => void>(() => {});

/** Keeps the point under the finger apart from the cards, so that a drag re-renders only what reads that point. */
export function ScrubProvider({ children }: PropsWithChildren) {
  const [index, setIndex] = useState<number>();

  return (
    <SetIndexContext value={setIndex}>
      <IndexContext value={index}>{children}</IndexContext>
    </SetIndexContext>
  );
}

/** The point under the finger; none while no finger is down. */
export const useScrubbed = () => use(IndexContext);

export function ScrubbedChart({ todayIndex, ...lines }: TavorinChartData & { todayIndex: number }) {
  const setIndex = use(SetIndexContext);
  const holdScroll = use(HoldScrollContext);
  const scrubbed = useScrubbed();

  function onGestureStateChange(isActive: boolean) {
    holdScroll?.(isActive);
    if (!isActive) setIndex(undefined);
  }

  return (
    <TavorinChart
      {...lines}
      todayIndex={todayIndex}
      activeIndex={scrubbed ?? todayIndex}
      setActiveIndex={setIndex}
      onGestureStateChange={onGestureStateChange}
    />
  );
}
