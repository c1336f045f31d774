import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { type RequestOwner, requestOwner } from './requestOwner';

/**
 * Module-level state that no user shares with the next. The returned function gives out the signed-in user's, which lasts
 * until they sign out or the app closes.
 */
export function perUser<State>(create: () => State) {
  let states = new WeakMap<RequestOwner, State>();
  resetBeforeTest(() => {
    states = new WeakMap();
  });

  return () => {
    const owner = requestOwner();
    const state = states.get(owner) ?? create();
    states.set(owner, state);
    return state;
  };
}
