/*
 * Keeps true-or-false display choices in a map shared by the module, so a component that mounts
 * later starts from the value stored last. An entry supplies the key and the default, and the hook
 * returns the value with a setter that writes to both the map and the component's state.
 */
import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { useAnalyticsContext } from './context';
import { buildErrorData } from './records';

type Stored = { value: boolean; expiration?: number };

const rememberedFor14Days = (key: string) => ({
  key,
  defaultValue: true,
  getValueIfNotExpired: (stored?: Stored) =>
    stored?.expiration && Date.now() < stored.expiration ? stored.value : true,
  addExpiration: (value: boolean): Stored => ({ value, expiration: addDays(Date.now(), 14).getTime() }),
});

type Entry = ReturnType<typeof rememberedFor14Days>;

export const FLOATING_WIDGET_FLYOUT_OPEN = rememberedFor14Days('norvale_connect_flyout_state_open_v2');
export const MOBILE_BAR_SHOWING = rememberedFor14Days('norvale_connect_mobile_bar_state_showing_v1');

const values = new Map<string, boolean>();
resetBeforeTest(() => values.clear());

/** State that outlives the component, until the app ends. Components that are mounted together don't share changes. */
export function useStorage({ key, defaultValue }: Entry) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  // With ?? a stored false survives: after store(false), the next mount starts with false, not
  // with the default true.
  const [value, setValue] = useState(() => values.get(key) ?? defaultValue);
  const store = (next: boolean | ((current: boolean) => boolean)) => {
    try {
      // Computed before either write, so an updater that throws leaves the map and the state as
      // they were.
      const newValue = typeof next === 'function' ? next(value) : next;
      values.set(key, newValue);
      setValue(newValue);
    } catch (error) {
      onAnalyticsEvent(buildErrorData({ error, message: `useStorageError - saving key: ${key} with value: ${next}` }));
    }
  };
  return [value, store] as const;
}
