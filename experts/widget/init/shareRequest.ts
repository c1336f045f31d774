import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** The responses to come, as JSON text. */
const pending = new Map<string, Promise<string>>();
resetBeforeTest(() => pending.clear());

/** Joins the request that is under way for the same key. Every caller gets a copy of the response to itself. */
export async function shareRequest<Response>(key: string, start: () => Promise<Response>): Promise<Response> {
  let request = pending.get(key);
  if (!request) {
    request = start().then((response) => JSON.stringify(response));
    pending.set(key, request);
    const forget = () => void pending.delete(key);
    // Handles the rejection too: `finally` would return another promise that rejects, with nobody to catch it.
    request.then(forget, forget);
  }
  return JSON.parse(await request);
}
