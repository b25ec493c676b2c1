import { useEffect, useState } from 'react';
import { connectivity } from '@/platform/connectivity';

/** Whether the network is reachable. True until the system's first report, and false when a report does not say. */
export function useNetInfo() {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => connectivity.subscribe((report) => setIsConnected(report === true)), []);
  return [isConnected, setIsConnected] as const;
}
