import { createSharedRequests } from '@/core/async';

const shareText = createSharedRequests<string>();

/** Joins the request in flight for the same key. Every caller gets a copy of the response to itself. */
export const shareRequest = async <Response>(key: string, start: () => Promise<Response>): Promise<Response> =>
  JSON.parse(await shareText(key, async () => JSON.stringify(await start())));
