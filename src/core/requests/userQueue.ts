import { createTaskQueue } from '@/platform/taskQueue';
import { watchSignIn } from '../http';

/**
 * Runs a user's tasks one at a time. After a new sign-in, tasks do not wait for those that the last user has left
 * unfinished.
 */
export function createUserQueue() {
  const startTurns = () => ({ areCurrent: watchSignIn(), run: createTaskQueue() });
  let turns = startTurns();

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    if (!turns.areCurrent()) turns = startTurns();
    return turns.run(task);
  };
}
