import { asNumber, asRecord } from '@/core/validation/untrustedData';

/** In milliseconds. A second tap within this time belongs to a double tap. */
export const tapPause = 750;

/** When a tap happened, by the clock of `performance.now()`. A busy phone handles it much later. */
export function tapTime(event: unknown): number {
  const now = performance.now();
  // A phone's events have a `timestamp`, a browser's a `timeStamp`.
  const { timestamp, timeStamp } = asRecord(asRecord(event)?.nativeEvent) ?? {};
  const time = asNumber(timestamp ?? timeStamp) ?? now;
  // On a phone, both clocks count from its start. Should React Native change one of them, a tap counts when it is handled.
  return time <= now && time > now - 10_000 ? time : now;
}

/** Runs the first call at once and drops further ones until `wait` milliseconds pass without a call. */
export function leadingDebounce<Args extends unknown[]>(act: (...args: Args) => void, wait: number) {
  let lastCall = Number.NEGATIVE_INFINITY;
  const noteCall = () => {
    lastCall = performance.now();
  };
  return (...args: Args) => {
    const isFirst = tapTime(args[0]) - lastCall >= wait;
    noteCall();
    if (!isFirst) return;
    act(...args);
    // The action and its render can block the app for longer than `wait`, and a second tap arrives only after them. React
    // renders in a microtask that it has queued by now.
    queueMicrotask(noteCall);
  };
}

/** In milliseconds. `onEndReached` can fire repeatedly, and the next page should load only once. */
export const onEndReachedDebounceValue = 1500;

/** Runs the first call at once, then at most once per `pause`, with the latest arguments. `flush` ends the pause. */
export function throttle<Details extends unknown[]>(run: (...details: Details) => void, pause: number) {
  let next: Details | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (next) go(next);
  }
  function go(details: Details) {
    next = undefined;
    timer = setTimeout(flush, pause);
    run(...details);
  }
  function throttled(...details: Details) {
    if (timer) next = details;
    else go(details);
  }
  return Object.assign(throttled, { flush });
}

/** Like `leadingDebounce`, but the last of the dropped calls runs once `wait` milliseconds have passed without a call. */
export function bothEdgesDebounce<Args extends unknown[]>(act: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isFirst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!isFirst) act(...args);
    }, wait);
    if (isFirst) act(...args);
  };
}
