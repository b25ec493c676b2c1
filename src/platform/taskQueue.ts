/** Runs tasks one at a time, in the order given. One that fails rejects for its caller alone. */
export function createTaskQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = last.then(task);
    last = result.catch(() => {});
    return result;
  };
}
