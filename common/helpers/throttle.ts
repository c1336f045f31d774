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
