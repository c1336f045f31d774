import { createListeners, createSharedRequests } from '@/core/async';
import { atSessionEnd } from '@/core/session';
import { isInBackground, onForeground } from '@/platform/device/appState';

type Values<Value> = Readonly<Record<string, Value>>;

/**
 * What the server holds under some keys. It exists once, and every view renders it from here: a write changes it for all
 * of them. What may have changed elsewhere is outdated, and the views that show it load it again.
 */
export function createServerCopy<Value>(read: (keys: string[]) => Promise<Values<Value>>) {
  const { subscribe, notify } = createListeners();
  const { subscribe: onLoad, notify: notifyLoad } = createListeners<[before: Values<Value>]>();
  const shareRequest = createSharedRequests<Values<Value>>();
  const writes = new Map<string, Promise<unknown>>();
  let values: Values<Value> = {};
  let current: string[] = [];
  /** Changes whenever a response that is still on its way may be wrong. */
  let revision = 0;
  let expiries = 0;

  function set(nextValues: Values<Value>, nextCurrent: string[]) {
    values = nextValues;
    current = nextCurrent;
    notify();
  }

  const isCurrent = (keys: string[]) => keys.every((key) => current.includes(key));

  /** Marks some keys, or all of them, as outdated. Their values remain until they have been loaded again. */
  function expire(keys = current) {
    revision++;
    expiries++;
    set(
      values,
      current.filter((key) => !keys.includes(key)),
    );
  }

  /** Resolves when no write is in flight that concerns these keys, not even one that began meanwhile. */
  async function endOfWrites(keys: string[]) {
    const last = keys.map((key) => writes.get(key));
    await Promise.all(last);
    if (keys.some((key, index) => writes.get(key) !== last[index])) await endOfWrites(keys);
  }

  // The user may have been at another device.
  atSessionEnd(onForeground(() => expire()));

  return {
    subscribe,
    /** Calls back with the values as they were before each load. */
    onLoad,
    getValues: () => values,
    isCurrent,
    expire,

    /** Files the known values under other keys, until they have been loaded again. */
    rearrange(apply: (values: Values<Value>) => Values<Value>) {
      values = apply(values);
      expire();
    },

    /** Undefined if the keys are current. Otherwise the number changes whenever there is a new reason to load them. */
    outdatedSince: (keys: string[]) => (isCurrent(keys) ? undefined : expiries),

    /** Loads what is missing or outdated. With `isFresh` it doesn't wait for a request that is already in flight. */
    async load(keys: string[], options?: { isFresh: boolean }) {
      while (!isCurrent(keys)) {
        // The response could have a value that the views still add as unsaved.
        await endOfWrites(keys);
        const needed = keys.filter((key) => !current.includes(key));
        const before = revision;
        const response = await shareRequest(`${revision} ${needed}`, () => read(needed), options);
        if (revision !== before) continue;
        // A request that started later may have loaded some of them already.
        const found = Object.entries(response).filter(([key]) => !current.includes(key));
        const old = values;
        set({ ...values, ...Object.fromEntries(found) }, [...current, ...found.map(([key]) => key)]);
        notifyLoad(old);
      }
    },

    /** Sends a write that concerns this key, and applies its result to the values. */
    async write<Result>(
      key: string,
      send: () => Promise<Result>,
      apply: (values: Values<Value>, result: Result) => Values<Value>,
    ) {
      revision++;
      const response = send();
      writes.set(key, Promise.allSettled([writes.get(key), response]));
      try {
        const result = await response;
        revision++;
        set(apply(values, result), current);
        // The user may be at another device by now.
        if (isInBackground()) expire([key]);
        return result;
      } catch (failure) {
        // The server may have stored it all the same.
        expire([key]);
        throw failure;
      }
    },
  };
}

export type ServerCopy<Value> = ReturnType<typeof createServerCopy<Value>>;
