/** Runs tasks one at a time, in the order given. If a task fails, only its own caller gets the error. */
export function createTaskQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = last.then(task);
    last = result.catch(() => {});
    return result;
  };
}
