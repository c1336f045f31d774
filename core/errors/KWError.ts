/*
 * Turns a failure of any kind into an error with words for the user. The constructor reduces the
 * failure to a name, message and stack, lets `wordsFor` choose the texts, and copies the server's
 * details from the first GraphQL error. The functions at the end either replace those texts or
 * create plain errors whose name `wordsFor` can recognise.
 */
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { ConnectionError } from '@/platform/device/connectionError';
import { device } from '@/platform/device/device';
import { failureParts } from './failureParts';
import { fieldOf } from './fieldOf';
import { cognitoCodeForError, cognitoExceptions } from './identityProviderErrors';

export type ErrorInfo = { title: string; description: string; helpLink?: string };

/**
 * Used as the `name` of an error. `wordsFor` matches it to show the error's own message as the
 * description.
 */
export const FACEBOOK_PERMISSIONS_ERROR = 'FACEBOOK_PERMISSIONS_ERROR';
export const SIGN_IN_WITH_APPLE_PERMISSIONS_ERROR = 'SIGN_IN_WITH_APPLE_PERMISSIONS_ERROR';

/** An error with a title and description to show to the user. */
export class KWError extends Error {
  /**
   * This works above the function's definition because function declarations are hoisted; a
   * `const` would not be initialised yet.
   */
  static errorWithInfo = errorWithInfo;

  title: string;
  description: string;
  helpLink?: string;
  correlationId: string | null;
  userId: string | null;
  headers: Record<string, unknown>;

  constructor(failure: unknown) {
    const { name, message, stack } = reducedFailure(failure);
    super(message);
    this.name = name;
    // Replaces the stack captured in this constructor with that of the reduced failure.
    this.stack = stack;

    const { title, description, helpLink } = wordsFor(failure);
    this.title = title;
    this.description = description;
    this.helpLink = helpLink;

    // Our server adds these fields to a GraphQL error.
    const details = failureParts(failure).graphQLErrors?.[0];
    this.correlationId = textOrNull(fieldOf(details, 'correlationId'));
    this.userId = textOrNull(fieldOf(details, 'userId'));
    // A missing value becomes an empty object, so `headers` can be read without a null check.
    this.headers = { ...Object(fieldOf(details, 'headers')) };
  }
}

/** Native modules and libraries that make their own requests report a lost connection only as text. */
const LIBRARY_NETWORK_FAILURE = /Network request failed|Network Error/;

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null);

/**
 * The first match wins: a known Cognito code, then the Facebook name, then a lost connection, then
 * the general apology.
 */
function wordsFor(failure: unknown): ErrorInfo {
  const { name, message } = reducedFailure(failure);
  const code = cognitoCodeForError(failure);
  // `hasOwn` keeps a code such as `constructor` from finding an inherited property.
  const known = code && Object.hasOwn(cognitoExceptions, code) && cognitoExceptions[code];
  if (known) return known;
  if (name === FACEBOOK_PERMISSIONS_ERROR)
    return {
      title: t('Facebook Sign In Error'),
      description: message,
    };

  errorClient.leaveBreadcrumb(`Unknown Error (${code ?? 'no code'}):`, { error: name });
  // Searches name and message at once. The line break keeps a name ending in "Network" and a
  // message starting with "Error" from matching together.
  if (failure instanceof ConnectionError || LIBRARY_NETWORK_FAILURE.test(`${name}\n${message}`))
    return {
      title: t('Network Error'),
      description: t('You have a poor network connection and should try again when it is stronger.'),
      helpLink: settings.helpPages.connection[device.os],
    };
  return {
    title: t('Sorry about that!'),
    description: t('An error occurred and we are working to address it'),
  };
}

/** Wraps a failure with the given texts. It keeps the failure's help link unless another is given. */
export function errorWithInfo(failure: unknown, { title, description, helpLink }: ErrorInfo) {
  // Built from the failure first, so the result keeps its stack, correlation id and headers; only
  // the texts are overwritten.
  const error = new KWError(failure);
  return Object.assign(error, { title, description, helpLink: helpLink ?? error.helpLink });
}

export const errorFromInfo = (info: ErrorInfo) => errorWithInfo(new Error(info.description), info);

/**
 * Gives a plain `Error`, not a `KWError`; the title is added when it is wrapped.
 */
const permissionsError = (name: string) => (message: string) => Object.assign(new Error(message), { name });

export const facebookPermissionsError = permissionsError(FACEBOOK_PERMISSIONS_ERROR);
export const signInWithApplePermissionsError = permissionsError(SIGN_IN_WITH_APPLE_PERMISSIONS_ERROR);
