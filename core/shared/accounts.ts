type AccountPredicate = (userId: string, providerNames?: readonly string[]) => boolean;

/** By the identity providers of the profile when the caller has them, else by how the provider's user ids begin. */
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
