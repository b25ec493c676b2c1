import { createContext, type PropsWithChildren, use, useState } from 'react';
import { TavorinChart, type TavorinChartData } from '@/components';
import { HoldScrollContext } from '../screen/AnalysisPage';

const IndexContext = createContext<number | undefined>(undefined);
const SetIndexContext = createContext<(index: number | undefined) => void>(() => {});

/** Stores which chart point the finger is on, so that a drag renders only the components that call `useScrubbed`. */
export function ScrubProvider({ children }: PropsWithChildren) {
  const [index, setIndex] = useState<number>();

  return (
    <SetIndexContext value={setIndex}>
      <IndexContext value={index}>{children}</IndexContext>
    </SetIndexContext>
  );
}

/** Returns the index of the chart point under the finger, or `undefined` while no finger is down. */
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
