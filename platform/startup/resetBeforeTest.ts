/** Registers a reset for module-level state, so that it doesn't leak between tests. A no-op outside Jest. */
export function resetBeforeTest(_reset: () => void) {}
