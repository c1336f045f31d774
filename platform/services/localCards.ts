/** The local stand-in for the card provider. Keep this file free of imports: the local server uses it too. */

/** The publishable key of the local server's experts and sessions. The web build can't create tokens for any other. */
export const localPublishableKey = 'pk_local_0000000000000000';

/** A card whose number ends in 0001 to 0007 gets a token that the server refuses, each for a reason of its own. */
export function localCardToken(cardNumber: string, id: string) {
  const refusal = /000([1-7])$/.exec(cardNumber)?.[1] ?? '0';
  return `tok_local_${refusal}_${id}`;
}

/** Returns which of its seven reasons (1 to 7) the server has to refuse the card, 0 for none. Unknown tokens have no result. */
export function refusalOfCardToken(token: string) {
  const [, refusal] = /^tok_local_([0-7])_/.exec(token) ?? [];
  return refusal === undefined ? undefined : Number(refusal);
}
