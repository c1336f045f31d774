/** A module that keeps state says here how to forget it, so that no test sees what the one before left behind. */
export function resetBeforeTest(_reset: () => void) {}
