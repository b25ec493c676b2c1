import { useEffect, useState } from 'react';
import { createLatestRequest, type LatestRequest } from './latestRequest';

/**
 * A `LatestRequest` for one component. Once the component has closed, it ignores even a later `run`, such as a reload
 * after an awaited write.
 */
function createComponentLane() {
  const lane = createLatestRequest();
  let isClosed = false;
  const latest: LatestRequest = {
    ...lane,
    run: async (load, options) => (isClosed ? undefined : lane.run(load, options)),
  };

  function open() {
    isClosed = false;
    return () => {
      isClosed = true;
      lane.cancel();
    };
  }
  return { latest, open };
}

/**
 * For requests that an event starts, such as a press. `useRequest` is for those that follow from state.
 * Returns the same object at every render. Its request is cancelled when the component closes.
 *
 *     const lookUp = useLatestRequest();
 *     lookUp.run((signal) => fetchParcel(point, signal), { onAnswer: setParcel });
 */
export function useLatestRequest(): LatestRequest {
  const [{ latest, open }] = useState(createComponentLane);
  useEffect(() => open(), [open]);
  return latest;
}
