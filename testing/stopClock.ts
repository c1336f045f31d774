/** Sets the date and keeps it, while timers run as usual. */
export const stopClock = (now: Date) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      ...(['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask', 'setTimeout', 'clearTimeout'] as const),
      ...(['setInterval', 'clearInterval', 'requestAnimationFrame', 'cancelAnimationFrame', 'performance'] as const),
      ...(['hrtime', 'requestIdleCallback', 'cancelIdleCallback'] as const),
    ],
  });
