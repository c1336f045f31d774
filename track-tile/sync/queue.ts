/** Returns a function that runs tasks one after another: each starts when the one before has ended or failed. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>) => {
    const result = last.then(task);
    last = Promise.allSettled([result]);
    return result;
  };
}
