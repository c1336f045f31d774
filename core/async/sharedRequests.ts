import { type RequestOwner, requestOwner } from '@/core/session/requestOwner';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

type Options = {
  owner?: RequestOwner;
  /** Starts a request even if one is in flight. Later callers join the new one. */
  isFresh?: boolean;
};

/**
 * For data that several callers load at the same time. Returns a function that joins the request in flight for the same
 * key and user, or starts one.
 */
export function createSharedRequests<Response>() {
  const inFlight = new Map<string | undefined, { owner: RequestOwner; response: Promise<Response> }>();
  resetBeforeTest(() => inFlight.clear());

  return (
    key: string | undefined,
    start: () => Promise<Response>,
    { owner = requestOwner(), isFresh = false }: Options = {},
  ) => {
    const running = inFlight.get(key);
    if (running?.owner === owner && !isFresh) return running.response;
    const started = { owner, response: start() };
    inFlight.set(key, started);
    const forget = () => {
      if (inFlight.get(key) === started) inFlight.delete(key);
    };
    // Not `finally`: it returns a promise that rejects too, with nobody to catch it.
    started.response.then(forget, forget);
    return started.response;
  };
}
