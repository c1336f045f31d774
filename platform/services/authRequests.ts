import axios, { isAxiosError } from 'axios';
import { toBase64 } from '@/platform/device/crypto';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';

export type AuthClient = { clientId: string; clientSecret?: string };

/** An error from the sign-in service, with its code. Unlike an axios error, it doesn't contain the password. */
export class AuthenticationError extends Error {
  name = 'AuthenticationError';

  constructor(
    message: string,
    readonly code?: string,
  ) {
    super(message);
  }
}

const timeout = 30_000;

/** Posts to the token service, which identifies the app by its client. */
export function postForm({ clientId, clientSecret }: AuthClient, path: string, fields: Record<string, string>) {
  const form = new URLSearchParams({ ...fields, client_id: clientId });
  return axios.post(`${nativeConfiguration.apiOrigin}${path}`, form.toString(), {
    timeout,
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      ...(clientSecret && { Authorization: `Basic ${toBase64(`${clientId}:${clientSecret}`)}` }),
    },
  });
}

type LanguageOptions = { acceptLanguage?: string };

export async function post(path: string, body: Record<string, string>, { acceptLanguage }: LanguageOptions = {}) {
  try {
    const headers = acceptLanguage ? { 'Accept-Language': acceptLanguage } : {};
    const { data } = await axios.post(`${nativeConfiguration.apiOrigin}/idp/${path}`, body, { timeout, headers });
    return data ?? {};
  } catch (failure) {
    const refusal = isAxiosError(failure) ? failure.response?.data : undefined;
    const message = refusal?.message ?? (failure instanceof Error ? failure.message : String(failure));
    throw new AuthenticationError(message, refusal?.code);
  }
}

/** What a user who can't sign in yet may ask for. It needs no session. */
export const accountHelp = {
  /** Returns the address that the confirmation was sent to. */
  async resendConfirmation(username: string, options?: LanguageOptions): Promise<string | null> {
    const { destination } = await post('resend-confirmation', { username }, options);
    return typeof destination === 'string' ? destination : null;
  },

  async forgotPassword(username: string, options?: LanguageOptions) {
    await post('forgot-password', { username }, options);
  },

  async confirmPasswordReset(username: string, code: string, password: string) {
    await post('confirm-password-reset', { username, code, password });
  },
};
