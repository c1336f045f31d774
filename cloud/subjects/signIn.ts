/*
 * Signs people in by name and password, renews and ends their sessions, and sets up the patient
 * record for personal health data. The handlers check the request and the person, then leave the
 * making, renewing and ending of tokens to the functions of ../tokens. Failures take two forms:
 * sign-in and the client check throw a Refusal, while the token endpoint returns the Reply that
 * refuse builds.
 */
import { createHmac } from 'node:crypto';
import { CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import type { Cloud } from '../cloud';
import { isPassword } from '../passwords';
import { type Call, open, Refusal, Reply, type Route, signedIn, text } from '../routes';
import type { Person } from '../rows';
import { endRefreshToken, endSession, endSessions, refreshSession, startSession } from '../tokens';

/** The id works too, because the app's profile shows it as the user name. */
export const findPerson = ({ store }: Cloud, name: string): Person | undefined =>
  store.people.get(name) ??
  store.people.all().find(({ username, email }) => username === name || email.toLowerCase() === name.toLowerCase());

/** Every user's personal health records are in the consumer account. */
export function ensurePatient({ store }: Cloud, userId: string) {
  // A second call finds the stored patient and returns it, so setup can be repeated without adding
  // another record.
  const [patient] = store.patients.where({ userId, accountId: CONSUMER_ACCOUNT_ID });
  if (patient) return patient;
  store.memberships.put({ id: `${userId} ${CONSUMER_ACCOUNT_ID}`, userId, accountId: CONSUMER_ACCOUNT_ID });
  // The id derives from the user's: user u1 gets patient-u1.
  return store.patients.put({
    id: `patient-${userId}`,
    userId,
    accountId: CONSUMER_ACCOUNT_ID,
    projectId: consumerDatasetId,
  });
}

/** A client with a secret must send its hash with every request that names a user. */
export function checkClient({ cloud, fields }: Call) {
  if (!cloud.clientSecret) return;
  // The two values are joined without a separator, name first: "ann" and "app1" are hashed as
  // "annapp1". The name is taken as it was sent, so an e-mail address is hashed as that address,
  // not as the username behind it.
  const message = text(fields, 'username') + text(fields, 'clientId');
  const hash = createHmac('sha256', cloud.clientSecret).update(message).digest('base64');
  if (fields.clientSecretHash !== hash)
    throw new Refusal(400, 'NotAuthorizedException', 'Unable to verify secret hash');
}

/** Token endpoints use OAuth's error format. */
export const refuse = (error: string) =>
  new Reply(400, JSON.stringify({ error }), { 'Content-Type': 'application/json; charset=utf-8' });

export const routes: Route[] = [
  open('POST /idp/sign-in', ({ cloud, fields }) => {
    const person = findPerson(cloud, text(fields, 'username'));
    if (!person) throw new Refusal(400, 'UserNotFoundException', 'User does not exist.');
    if (!isPassword(cloud, person.id, text(fields, 'password'))) {
      throw new Refusal(400, 'NotAuthorizedException', 'Incorrect username or password.');
    }
    // This comes after the password check, so an unconfirmed account is reported only to someone
    // who knows its password.
    if (!person.confirmed) throw new Refusal(400, 'UserNotConfirmedException', 'User is not confirmed.');
    return startSession(cloud, person, typeof fields.clientId === 'string' ? fields.clientId : '');
  }),

  open('POST /v1/oauth/token', ({ cloud, fields, headers }) => {
    // The id comes from the body and the secret from the configuration, so the header must be
    // "Basic " plus the base64 form of "id:secret". Without a configured secret, the header is not
    // looked at.
    const basic = `${text(fields, 'client_id')}:${cloud.clientSecret}`;
    if (cloud.clientSecret && headers.authorization !== `Basic ${Buffer.from(basic).toString('base64')}`) {
      return refuse('invalid_client');
    }
    const refreshToken = text(fields, 'refresh_token');
    // Ending the token before the renewal lets this switch refuse through the same invalid_grant
    // reply as a token that cannot be renewed.
    if (cloud.control.refusesRefresh) endRefreshToken(cloud, refreshToken);
    const tokens = refreshSession(cloud, refreshToken);
    if (!tokens) return refuse('invalid_grant');
    return { access_token: tokens.accessToken, id_token: tokens.idToken, token_type: 'Bearer' };
  }),

  open('POST /hosted/oauth2/revoke', ({ cloud, fields }) => endSession(cloud, text(fields, 'token'))),

  signedIn('GET /v1/user/global-logout', ({ cloud, person }) => endSessions(cloud, person.id)),

  signedIn('POST /:app/auth/v1/setup', ({ cloud, person }) => {
    ensurePatient(cloud, person.id);
  }),
];
