import type { TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { print } from 'graphql';
import { Platform } from 'react-native';
import { REQUEST_TIME_LIMIT } from '@/core/rest/timeLimit';
import { asRecord, asString } from '@/core/validation/untrustedData';
import { ConnectionError } from '@/platform/device/connectionError';
import { getLocales } from '@/platform/device/locale';
import { ApolloError } from './errors';

/** How often a request that may be retried is sent again. */
const MAX_RETRIES = 3;

type Sender = { account: string; version: string; sessionId: string };

const getHeaders = ({ account, version, sessionId }: Sender): Record<string, string> => ({
  'Norvale-Account': account,
  'Connect-Widget-Version': version,
  'Tovrik-Session': sessionId,
  'Content-Type': 'application/json',
  ...(Platform.OS === 'android' && {
    'Accept-Language': getLocales()
      .map(({ languageTag }) => languageTag)
      .join(', '),
  }),
});

/** The expert service takes the account as a header, never as a variable. */
export type WithAccount<Variables> = Omit<Variables, 'account'> & { account: string };

type Request<Data, Variables> = {
  apiHost: string;
  version: string;
  sessionId: string;
  document: TypedDocumentNode<Data, Variables>;
  variables: WithAccount<Variables>;
  /** Off for a write, which the service may have stored although its response was lost. */
  retry?: boolean;
};

class TimeoutError extends ConnectionError {}

/** Its failures tell `isOutcomeUnknown` whether the service may have stored a write. */
async function post(url: string, init: RequestInit) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REQUEST_TIME_LIMIT);
  try {
    const response = await fetch(url, { ...init, method: 'POST', credentials: 'omit', signal: controller.signal });
    if (!response.ok) throw new ServerError(`Request failure ${response.statusText}`, { response, bodyText: '' });
    return asRecord(await response.json());
  } catch (failure) {
    if (ServerError.is(failure)) throw failure;
    throw controller.signal.aborted ? new TimeoutError(failure) : new ConnectionError(failure);
  } finally {
    clearTimeout(timer);
  }
}

function errorIn(body: Record<string, unknown> | undefined) {
  const errors = Array.isArray(body?.errors) ? body.errors : [];
  const data = asRecord(body?.data);
  if (!errors.length && data) return undefined;
  const first = asRecord(errors[0]);
  const message = asString(first?.message) || 'Error when processing request';
  // Whatever the error's code, the service has done what was asked, such as to book a call.
  if (Object.values(data ?? {}).some(Boolean)) return new CombinedGraphQLErrors({ data, errors: [{ message }] });
  const code = asString(asRecord(first?.extensions)?.code);
  return code ? new ApolloError(message, code) : new Error(message);
}

/** Sends one operation to the expert service, without any token or cookie. */
export async function request<Data, Variables>({
  apiHost,
  version,
  sessionId,
  document,
  variables: { account, ...variables },
  retry = true,
}: Request<Data, Variables>): Promise<{ data: Data }> {
  const headers = getHeaders({ account, version, sessionId });
  const body = JSON.stringify({ query: print(document), variables });
  for (let attempt = 0; ; attempt++) {
    try {
      const response = await post(`${apiHost}/v1/connect/open/graphql`, { headers, body });
      const error = errorIn(response);
      if (error) throw error;
      // The service validates its responses against the schema that the types are generated from.
      return response as { data: Data };
    } catch (failure) {
      // Don't retry after a timeout: four attempts would take two minutes.
      if (!retry || attempt === MAX_RETRIES || failure instanceof TimeoutError) throw failure;
    }
  }
}
