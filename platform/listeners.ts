/** The listeners to one kind of event, or to the changes of one state. */
export function createListeners<Details extends unknown[] = []>() {
  type Listener = (...details: Details) => void;
  const listeners = new Set<Listener>();
  return {
    /** Returns a function that removes the listener. */
    subscribe(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** A listener can add and remove others: the added ones wait for the next event, the removed ones miss this one. */
    notify(...details: Details) {
      for (const listener of [...listeners]) if (listeners.has(listener)) listener(...details);
    },
  };
}
