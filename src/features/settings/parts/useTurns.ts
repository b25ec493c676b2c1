import { useState } from 'react';
import { watchSignIn } from '@/core/http';

function createTurns() {
  let last: Promise<void> = Promise.resolve();

  return <Input>(input: Input | Promise<Input>, step: (input: Input) => Promise<void>): Promise<void> => {
    const isSameSignIn = watchSignIn();
    const start = async () => {
      const settled = await input;
      if (isSameSignIn()) await step(settled);
    };
    last = last.then(start, start);
    return last;
  };
}

/**
 * Runs each step once the one before it has ended: the service refuses a change that was made on an older state. A step
 * may wait long, and is dropped when its user has signed out meanwhile.
 */
export function useTurns() {
  const [inTurn] = useState(createTurns);
  return inTurn;
}
