/**
 * Third-party sign-in. No screen offers it and this build includes none of the SDKs. A build that does must implement
 * these, so that signing out of the app ends those sessions too.
 */
export const socialSignIn = {
  logOutOfFacebook() {},
  async signOutOfGoogle() {},
};
