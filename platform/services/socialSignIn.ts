/**
 * Sign-in with accounts of other companies. No screen offers it and this build carries none of their libraries;
 * one that does connects the log-outs here, so that signing out of the app ends these sessions too.
 */
export const socialSignIn = {
  logOutOfFacebook() {},
  async signOutOfGoogle() {},
};
