/*
 * Registers people and handles the codes sent to them: confirmation of a new account, password
 * reset and sign-in by passcode. Each of these flows has a first request that makes a code with
 * makeCode and sends it, and a second that hands the typed code to useCode before anything changes
 * or a session starts. The kind of code ('confirmation', 'password' or 'passcode') must be the
 * same in both. Sign-up by invitation needs no code and returns a session at once.
 */
import { randomUUID } from 'node:crypto';
import { clientId } from '@/core/config/identifiers';
import type { Cloud } from '../cloud';
import { makeCode, send, useCode } from '../outbox';
import { requireGoodPassword, setPassword } from '../passwords';
import { badRequest, open, Refusal, type Route, text } from '../routes';
import type { Person } from '../rows';
import { maxShortText } from '../textLength';
import { t } from '../texts';
import { minute } from '../times';
import { digest, endSessions, startSession } from '../tokens';
import { openInvitation } from './invitations';
import { checkClient, findPerson } from './signIn';

/**
 * Encodes the values for a link: the username "ann b" and the code 123 become
 * "username=ann+b&code=123".
 */
const query = (fields: Record<string, string>) => new URLSearchParams(fields).toString();

// Check the length first: the pattern backtracks for seconds on a long string.
const isEmail = (email: string) => email.length <= 254 && /^\S+@\S+\.\S+$/.test(email);

/**
 * Runs all its checks before the first write, so a refused sign-up leaves neither a password nor a
 * person behind. The caller decides whether the person starts as confirmed; the id, the signedUp
 * mark and the creation time are set here.
 */
function register(cloud: Cloud, person: Omit<Person, 'id' | 'createdAt'>, password: string): Person {
  // People sign in with any of the three, so one person's name must not be another's id or e-mail address.
  const names = cloud.store.people.all().flatMap(({ id, username, email }) => [id, username, email]);
  // The field is compared with all three kinds of name, ignoring case. If someone is called "ann",
  // then "Ann" is taken, and so is a username that equals another person's e-mail address.
  const taken = (field: 'username' | 'email') =>
    names.some((name) => name.toLowerCase() === person[field].toLowerCase());
  if (taken('username')) throw new Refusal(400, 'UsernameExistsException', 'User already exists');
  if (taken('email')) throw new Refusal(400, 'AliasExistsException', 'An account with the email already exists.');
  const { username, givenName, familyName } = person;
  // A name of exactly maxShortText characters still passes.
  if ([username, givenName, familyName].some(({ length }) => length > maxShortText))
    throw badRequest('This name is too long');
  if (!isEmail(person.email)) throw badRequest('Invalid email address');
  requireGoodPassword(password);
  const registered = { ...person, id: randomUUID(), signedUp: true, createdAt: new Date().toISOString() };
  // The password is stored under the new id, which is why the id is made before the person is put
  // into the store.
  setPassword(cloud, password, registered.id);
  return cloud.store.people.put(registered);
}

/**
 * Used for the first message and for sending it again; each call makes a new code. The link
 * carries the username and the code, so both come back from it without being typed.
 */
function sendConfirmation(cloud: Cloud, person: Person) {
  const code = makeCode(cloud, person, 'confirmation');
  const message = t('Welcome, {{name}}! Your confirmation code is {{code}}.', { name: person.givenName, code });
  send(
    cloud,
    person,
    t('Confirm your account'),
    message,
    `confirm-signup&${query({ username: person.username, code })}`,
  );
}

const alreadyConfirmed = () =>
  new Refusal(400, 'NotAuthorizedException', 'User cannot be confirmed. Current status is CONFIRMED');

/**
 * For the endpoints that tell the caller when a name is unknown. The password reset and passcode
 * handlers call findPerson themselves, because they answer differently.
 */
function personCalled(cloud: Cloud, fields: Record<string, unknown>): Person {
  const person = findPerson(cloud, text(fields, 'username'));
  if (!person) throw new Refusal(400, 'UserNotFoundException', 'User does not exist.');
  return person;
}

export const routes: Route[] = [
  open('POST /auth/v1/api/signup', (call) => {
    checkClient(call);
    const { cloud, fields } = call;
    const person = register(
      cloud,
      {
        username: text(fields, 'username'),
        email: text(fields, 'email'),
        givenName: text(fields, 'givenName'),
        familyName: text(fields, 'familyName'),
        confirmed: false,
      },
      text(fields, 'password'),
    );
    sendConfirmation(cloud, person);
  }),

  open('POST /auth/v1/api/confirm', (call) => {
    checkClient(call);
    const person = personCalled(call.cloud, call.fields);
    // The state is checked before the code, so a confirmed person gets this answer whatever code
    // was sent.
    if (person.confirmed) throw alreadyConfirmed();
    useCode(call.cloud, person, 'confirmation', text(call.fields, 'code'));
    // The session starts from the record that put returns, which is already confirmed. Its client
    // id is the configured one, not one from the request.
    return startSession(call.cloud, call.cloud.store.people.put({ ...person, confirmed: true }), clientId);
  }),

  open('POST /idp/resend-confirmation', ({ cloud, fields }) => {
    const person = personCalled(cloud, fields);
    if (person.confirmed) throw alreadyConfirmed();
    sendConfirmation(cloud, person);
    return { destination: person.email };
  }),

  open('POST /idp/forgot-password', ({ cloud, fields }) => {
    const person = findPerson(cloud, text(fields, 'username'));
    // The response must not reveal whether the account exists.
    if (!person) return;
    const resetCode = makeCode(cloud, person, 'password');
    // The name and the code follow the word "forgot-password" after an ampersand, in the same form
    // as the link of the confirmation message.
    const link = `forgot-password&${query({ username: person.username, resetCode })}`;
    send(
      cloud,
      person,
      t('Reset your password'),
      t('Your password reset code is {{code}}.', { code: resetCode }),
      link,
    );
  }),

  open('POST /idp/confirm-password-reset', ({ cloud, fields }) => {
    const person = findPerson(cloud, text(fields, 'username'));
    const password = text(fields, 'password');
    // The password is judged before the code is used, so someone who chose a weak one can try
    // again with the same code. It also comes before the test for the person, so a weak password
    // gets the same answer for known and unknown names.
    requireGoodPassword(password);
    // An unknown name is reported as a wrong code, in keeping with the first step, which does not
    // tell whether the account exists.
    if (!person)
      throw new Refusal(400, 'CodeMismatchException', 'Invalid verification code provided, please try again.');
    useCode(cloud, person, 'password', text(fields, 'code'));
    setPassword(cloud, password, person.id);
    // Sign out anyone who knew the old password.
    endSessions(cloud, person.id);
  }),

  open('POST /auth/v1/api/passwordless-auth', (call) => {
    checkClient(call);
    const { cloud, fields } = call;
    const person = findPerson(cloud, text(fields, 'username'));
    // The session is made and returned for unknown names as well, so the reply looks the same for
    // them.
    const session = randomUUID();
    if (person) {
      const code = makeCode(cloud, person, 'passcode', 5 * minute);
      // Only a digest is stored, so the session itself is known just to whoever made this request.
      // There is one such row per person, so a new request replaces the session of the one before.
      cloud.store.settings.put({ id: `${person.id} passcode`, value: digest(session) });
      send(cloud, person, t('Your passcode'), t('Your passcode is {{code}}. It is good for five minutes.', { code }));
    }
    return { session };
  }),

  open('POST /auth/v1/api/passwordless-auth/verify', (call) => {
    checkClient(call);
    const { cloud, fields } = call;
    const person = findPerson(cloud, text(fields, 'username'));
    // For an unknown name the key becomes "undefined passcode"; the test for the person below
    // refuses that case whatever the lookup finds.
    const session = cloud.store.settings.get(`${person?.id} passcode`)?.value;
    if (!person || session !== digest(text(fields, 'session'))) {
      throw new Refusal(400, 'CodeMismatchException', 'Invalid session for the user.');
    }
    // The session has been matched by now, so a request from elsewhere is turned away before it
    // reaches the code.
    useCode(cloud, person, 'passcode', text(fields, 'code'));
    return startSession(cloud, person, clientId);
  }),

  open('POST /signup/auth/v1/api/signup', ({ cloud, fields }) => {
    const invitation = openInvitation(cloud, text(fields, 'inviteId'), text(fields, 'evc'));
    const appId = text(fields, 'clientId');
    // The comparison is exact, so a difference in capitals is refused too. The account then gets
    // the address from the invitation.
    if (text(fields, 'email') !== invitation.email) {
      throw new Refusal(400, 'InvalidParameterException', 'The invitation is for another address');
    }
    // The form has no names, so they are guessed from the part before the @: "ann.lee" gives Ann
    // and Lee, and "ann" gives Ann with an empty family name. Parts after the second are dropped,
    // so "ann.b.lee" gives Ann and B.
    const [givenName = '', familyName = ''] = (invitation.email.split('@')[0] ?? '')
      .split('.')
      .map((name) => name.charAt(0).toUpperCase() + name.slice(1));
    // The account starts as confirmed, so no confirmation message is sent and the session below
    // can start at once.
    const person = register(
      cloud,
      { username: text(fields, 'username'), email: invitation.email, givenName, familyName, confirmed: true },
      text(fields, 'password'),
    );
    return { userConfirmed: true, ...startSession(cloud, person, appId) };
  }),
];
