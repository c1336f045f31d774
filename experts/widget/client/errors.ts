/*
 * Defines the error that carries a service code, and turns such codes into messages for the user.
 * `request` throws an `ApolloError` when a failed response has a code, and the helpers here read
 * that code to recognise a refused phone number or card. Other errors pass through to the caller's
 * own handling.
 */
import type { WidgetT } from '../text';

/** An error that the expert service has given a code. */
export class ApolloError extends Error {
  override name = 'ApolloError';
  readonly extensions: { code: string };

  constructor(message: string, code: string) {
    super(message);
    this.extensions = { code };
  }
}

/**
 * An `ApolloError` with an empty code does not count, so the checks that follow can rely on a real
 * one.
 */
const isApolloError = (error: unknown): error is ApolloError =>
  error instanceof ApolloError && Boolean(error.extensions.code);

export const isInvalidPhoneError = (error: unknown) =>
  isApolloError(error) && error.extensions.code === 'INVALID_PHONE_NUMBER';

/**
 * The message for an optional phone number also offers the way out of giving just an email
 * address.
 */
export const phoneInvalidMessage = (t: WidgetT, optional: boolean) =>
  optional
    ? t('optionalPhoneInvalid', {
        defaultValue:
          'Your phone number could not be validated. Please try a different number or submit your contact information using only a valid email address',
      })
    : t('requiredPhoneInvalid', {
        defaultValue: 'Your phone number could not be validated. Please try again or use a different number',
      });

/**
 * Maps a service code to its message. The entries are functions, so the text is translated when
 * the error occurs, with the `t` of that moment.
 */
const cardErrors: Record<string, ((t: WidgetT) => string) | undefined> = {
  DECLINED_INSUFFICIENT_FUNDS: (t) =>
    t('cardDeclinedInsufficientFunds', {
      defaultValue: 'Your card was declined due to insufficient funds. Please try a different card',
    }),
  DECLINED_EXPIRED: (t) =>
    t('cardDeclinedExpired', {
      defaultValue: 'Your card was declined due to being expired. Please try a different card',
    }),
  DECLINED_TEST_MODE: (t) =>
    t('cardDeclinedTestMode', {
      defaultValue: 'You are trying to use a Stripe test mode card against a Live account. Please use a real card',
    }),
  DECLINED_DO_NOT_HONOR: (t) =>
    t('cardDeclinedNoHonor', { defaultValue: 'Your card was declined by your bank. Please try a different card' }),
  DECLINED_OTHER: (t) =>
    t('cardDeclinedOther', {
      defaultValue: 'Your card was declined for an unknown reason. Please try a different card',
    }),
  INCORRECT_CVC: (t) =>
    t('cardDeclinedIncorrectCvc', {
      defaultValue: 'Your card’s security code is incorrect. Check the card’s security code or use a different card',
    }),
  INCORRECT_CARD_NUMBER: (t) =>
    t('cardDeclinedCardNumber', {
      defaultValue: 'Your card number is incorrect. Check the number or use a different card',
    }),
};

/** Handles a refused card with `onPaymentError`, and any other error with `fallback`. */
export const buildPaymentErrorHandler =
  <Result>(
    onPaymentError: (message: string, code: string) => Result,
    fallback: (error: unknown) => Result,
    t: WidgetT,
  ) =>
  (error: unknown): Result => {
    const code = isApolloError(error) ? error.extensions.code : '';
    // The code comes from the service, so a plain lookup of a name such as `constructor` would
    // find a member inherited from `Object`. `hasOwn` admits the listed codes alone.
    const message = Object.hasOwn(cardErrors, code) ? cardErrors[code]?.(t) : undefined;
    // `DECLINED_EXPIRED` has a message and goes to `onPaymentError` with its code, whereas
    // `INVALID_PHONE_NUMBER` has none here and goes to `fallback`.
    return message === undefined ? fallback(error) : onPaymentError(message, code);
  };
