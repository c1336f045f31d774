/**
 * Defines the state of a sign-in form and how each action changes it. An attempt runs from
 * signInStarted, which sets loading and removes the mark for invalid credentials, to
 * signInFinished, which ends loading and sets that mark anew. The reducer copies the state for a
 * change and returns the same object when an action has no effect.
 */
export type PasswordStrategy = 'password' | 'passwordless';

export type SignInFormState = {
  username: string;
  password: string;
  loading: boolean;
  credentialsWereInvalid: boolean;
  passwordStrategy: PasswordStrategy;
};

export type SignInFormAction =
  | { type: 'setUsername'; username: string }
  | { type: 'setPassword'; password: string }
  | { type: 'setStrategy'; strategy: PasswordStrategy }
  | { type: 'toggleStrategy' }
  | { type: 'signInStarted' }
  | { type: 'signInFinished'; credentialsWereInvalid?: boolean };

export const initialSignInForm = (username = ''): SignInFormState => ({
  username,
  password: '',
  loading: false,
  credentialsWereInvalid: false,
  passwordStrategy: 'passwordless',
});

export function signInFormReducer(state: SignInFormState, action: SignInFormAction): SignInFormState {
  switch (action.type) {
    case 'setUsername':
      return { ...state, username: action.username };
    case 'setPassword':
      return { ...state, password: action.password };
    case 'setStrategy':
      // The same object for an unchanged strategy tells React that there is nothing to render.
      return state.passwordStrategy === action.strategy ? state : { ...state, passwordStrategy: action.strategy };
    case 'toggleStrategy':
      // A switch empties the password, so it is ignored while an attempt is running.
      if (state.loading) return state;
      return {
        ...state,
        password: '',
        passwordStrategy: state.passwordStrategy === 'passwordless' ? 'password' : 'passwordless',
      };
    case 'signInStarted':
      return { ...state, loading: true, credentialsWereInvalid: false };
    case 'signInFinished':
      // Without the flag, the action just ends the busy state and shows no banner.
      return { ...state, loading: false, credentialsWereInvalid: action.credentialsWereInvalid ?? false };
  }
}
