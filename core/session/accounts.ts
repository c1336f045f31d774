type AccountPredicate = (userId: string, providerNames?: readonly string[]) => boolean;

/** Checks the profile's identity providers if the caller has them, and otherwise the user id's prefix. */
const signsInThrough =
  (provider: string): AccountPredicate =>
  (userId, providerNames) =>
    providerNames?.length
      ? providerNames.some((name) => name.toLowerCase() === provider)
      : userId.toLowerCase().startsWith(`${provider}_`);

export const isFacebookUser = signsInThrough('facebook');
export const isGoogleUser = signsInThrough('google');
export const isAppleUser = signsInThrough('signinwithapple');

export const isSocialUser: AccountPredicate = (...account) =>
  [isFacebookUser, isGoogleUser, isAppleUser].some((belongs) => belongs(...account));

export const isTestUser = (userId: string) => userId.toLowerCase().startsWith('test_');
