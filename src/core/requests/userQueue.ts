import { createTaskQueue } from '@/platform/taskQueue';
import { watchSignIn } from '../http';

/** Runs one user's tasks one at a time. The next user does not wait for what the last one has left hanging. */
export function createUserQueue() {
  const startTurns = () => ({ areCurrent: watchSignIn(), run: createTaskQueue() });
  let turns = startTurns();

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    if (!turns.areCurrent()) turns = startTurns();
    return turns.run(task);
  };
}
