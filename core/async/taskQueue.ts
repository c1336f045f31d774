/** Returns a function that runs tasks in sequence: each starts when the previous one has settled. */
export function createTaskQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>) => {
    const result = last.then(task);
    last = Promise.allSettled([result]);
    return result;
  };
}

export type TaskQueue = ReturnType<typeof createTaskQueue>;
