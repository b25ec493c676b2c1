import { useState } from 'react';

function createTurns() {
  let last: Promise<unknown> = Promise.resolve();

  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(step, step);
    last = turn;
    return turn;
  };
}

/** Runs each step once the one before it has ended. The service refuses a change that was made on an older state. */
export function useTurns() {
  const [inTurn] = useState(createTurns);
  return inTurn;
}
