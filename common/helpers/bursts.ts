/** The first call of a burst acts at once; further ones are dropped until `wait` milliseconds pass without a call. */
export function leadingDebounce<Args extends unknown[]>(act: (...args: Args) => void, wait: number) {
  let lastCall = Number.NEGATIVE_INFINITY;
  return (...args: Args) => {
    const now = performance.now();
    const isFirst = now - lastCall >= wait;
    lastCall = now;
    if (isFirst) act(...args);
  };
}

/** In milliseconds: a list whose end is reached again and again loads its next page once. */
export const onEndReachedDebounceValue = 1500;

/** Runs at once, and after that at most once in each pause: with the last of what came in the meantime. */
export function throttle<Details extends unknown[]>(run: (...details: Details) => void, pause: number) {
  let next: Details | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  function go(details: Details) {
    next = undefined;
    timer = setTimeout(() => {
      timer = undefined;
      if (next) go(next);
    }, pause);
    run(...details);
  }
  return (...details: Details) => {
    if (timer) next = details;
    else go(details);
  };
}
