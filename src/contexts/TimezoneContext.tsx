import type { PropsWithChildren } from 'react';
import type { TimezoneInfo } from '@/core/records/timezone';
import { createRequiredContext } from './createRequiredContext';

export interface TimezoneContextValue {
  timezoneInfo: TimezoneInfo;
}

const [TimezoneContext, useTimezoneContext] = createRequiredContext<TimezoneContextValue>(
  'useTimezoneContext',
  'TimezoneProvider',
);

export { useTimezoneContext };

export function TimezoneProvider({ timezoneInfo, children }: PropsWithChildren<TimezoneContextValue>) {
  return <TimezoneContext value={{ timezoneInfo }}>{children}</TimezoneContext>;
}
