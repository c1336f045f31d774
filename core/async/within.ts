/** Resolves with the promise's result, or with nothing if that takes longer than this many milliseconds. */
export async function within<Result>(time: number, promise: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isLate = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), time);
  });
  return Promise.race([promise, isLate]).finally(() => clearTimeout(timer));
}
