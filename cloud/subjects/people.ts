/*
 * Serves the profiles of users and lets people change their own, through REST routes and through
 * GraphQL resolvers. Both work on the same rows, and emailOf decides for both whether the reader
 * sees an address. A change writes the whole person back with some fields replaced. Changing the
 * email takes two calls: the first sends a signed token to the new address and stores nothing on
 * the person, and the second checks the token and writes the address.
 */
import { GraphQLError } from 'graphql';
import type { ImageType, UserIn } from '@/graphql/schemaTypes.generated';
import { BIO_MAX_LENGTH } from '@/health/profile/bioLength';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { send } from '../outbox';
import { Refusal, type Route, signedIn } from '../routes';
import type { Person } from '../rows';
import { checkLength } from '../textLength';
import { t } from '../texts';
import { hour } from '../times';
import { readClaims, signClaims } from '../tokens';
import { eraseUser } from './eraseUser';
import { keepFile, urlOf } from './files';
import { patientIn } from './health';
import { maySeeProgress } from './membership';
import { findPerson } from './signIn';
import { offerUpload } from './uploads';

/**
 * Trimming removes the space that remains when one of the names is empty.
 */
const nameOf = ({ givenName, familyName }: Person) => `${givenName} ${familyName}`.trim();

const emailOf = ({ id, email }: Person, reader: Person) => (id === reader.id ? email : null);

const userOf = (user: Person, reader: Person) => ({
  id: user.id,
  profile: { givenName: user.givenName, familyName: user.familyName, email: emailOf(user, reader) },
});

const ownProvider = 'Cognito';

/** The address stays as it is until the user has confirmed the new one. */
function requestEmailChange(cloud: Cloud, person: Person, email: string) {
  const { id, providers } = person;
  // One provider other than our own is enough to refuse the change. A person without a list of
  // providers is treated as having none.
  if (providers?.some((name) => name !== ownProvider)) {
    return { __typename: 'UserTypeNotAllowedError', message: 'The identity provider sets this address' };
  }
  if (findPerson(cloud, email)) return { __typename: 'EmailAlreadySetError', message: 'The address is in use' };
  // The claim counts in seconds while Date.now counts in milliseconds. Rounding up keeps the token
  // from expiring early: an end at 1,700,003,600,500 ms becomes 1,700,003,601 s.
  const exp = Math.ceil((Date.now() + hour) / 1000);
  // The purpose in token_use is what lets confirmEmailChange tell this token from others that the
  // cloud signs.
  const emailChange = signClaims(cloud, { sub: id, email, exp, token_use: 'emailChange' });
  const message = t('Confirm within one hour that this is your new email address.');
  // The copy of the person carries the new address, so the message goes there. Only someone who
  // can read that mailbox gets the token.
  send(
    cloud,
    { ...person, email },
    t('Confirm your new email'),
    message,
    new URLSearchParams({ emailChange }).toString(),
  );
  return { __typename: 'RequestEmailChangeSuccess', success: true };
}

function confirmEmailChange(cloud: Cloud, person: Person, token: string) {
  const claims = readClaims(cloud, token);
  const email = String(claims?.email);
  // The token must be for this purpose and for the person who is signed in. The address is looked
  // up again because someone else may have taken it since the request.
  const success = claims?.token_use === 'emailChange' && claims.sub === person.id && !findPerson(cloud, email);
  // A token that fails the checks changes nothing, and the response then has the success type with
  // the value false.
  if (success) cloud.store.people.put({ ...person, email });
  return { __typename: 'ConfirmEmailChangeSuccess', success };
}

export const routes: Route[] = [
  signedIn('GET /v1/user', ({ person }) => userOf(person, person)),

  signedIn('GET /v1/users/:id', ({ cloud, person, params }) => {
    const user = cloud.store.people.get(params.id);
    if (!user) throw new Refusal(404, 'NotFound', 'There is no such user');
    return userOf(user, person);
  }),

  signedIn('DELETE /v1/user', ({ cloud, person }) => eraseUser(cloud, person)),

  signedIn('PUT /v1/users/:id/picture', ({ cloud, person, params, bytes }) => {
    // The id in the path must be the user's own, and this is checked before the file is kept.
    if (params.id !== person.id) throw new Refusal(403, 'Forbidden');
    const picture = keepFile(cloud, person.id, 'image/jpeg', bytes);
    // The row holds the stored reference, and urlOf turns it into an address each time it is
    // shown.
    cloud.store.people.put({ ...person, picture });
    return { downloadUrl: urlOf(cloud, picture) };
  }),
];

export const resolvers: Resolvers = {
  Query: {
    user: (_: unknown, { userId }: { userId: string }, { cloud }: Context) => cloud.store.people.get(userId) ?? null,
  },
  Mutation: {
    updateUser: (_: unknown, { userId, userIn }: { userId: string; userIn: UserIn }, { cloud, person }: Context) => {
      if (userId !== person.id) throw new GraphQLError('Not allowed for this user');
      // Without a profile, all three values are undefined and the person stays as they were.
      const { givenName, familyName, userSummary } = userIn.profile ?? {};
      checkLength(givenName);
      checkLength(familyName);
      // Spaces around the bio don't count towards its limit. The checks come before the write, so
      // a text that is too long leaves every field unchanged.
      checkLength(userSummary?.trim(), BIO_MAX_LENGTH);
      // A field that is missing or null keeps its old value, whereas an empty string replaces it.
      return cloud.store.people.put({
        ...person,
        givenName: givenName ?? person.givenName,
        familyName: familyName ?? person.familyName,
        summary: userSummary ?? person.summary,
      });
    },
    requestEmailChange: (_: unknown, { email }: { email: string }, { cloud, person }: Context) =>
      requestEmailChange(cloud, person, email),
    confirmEmailChange: (_: unknown, { token }: { token: string }, { cloud, person }: Context) =>
      confirmEmailChange(cloud, person, token),
    imageUploadUrl: (_: unknown, { imageType }: { imageType: ImageType }, context: Context) =>
      offerUpload(context, imageType).fileLocation,
  },
  User: {
    userId: ({ id }: Person) => id,
    userCreateDate: ({ createdAt }: Person) => createdAt,
    // This looks in the reader's own list for the user shown, while isBlocking looks in that
    // user's list for the reader.
    isBlocked: ({ id }: Person, _: unknown, { person }: Context) => person.blocked?.includes(id) ?? false,
    isBlocking: ({ blocked }: Person, _: unknown, { person }: Context) => blocked?.includes(person.id) ?? false,
    profile: (person: Person) => person,
    // A mood that the reader may not see gives null, just like a mood that was never set. The
    // presence of a moodType tells an official mood from a custom one.
    moodV2: ({ id, mood }: Person, _: unknown, context: Context) =>
      mood && maySeeProgress(context, id)
        ? { ...mood, id: `${id}-mood`, __typename: 'moodType' in mood ? 'OfficialMood' : 'CustomMood' }
        : null,
    patient: ({ id }: Person, _: unknown, context: Context) => patientIn(context, id),
  },
  UserProfile: {
    name: nameOf,
    email: (user: Person, _: unknown, { person }: Context) => emailOf(user, person),
    displayName: nameOf,
    userSummary: ({ summary }: Person) => summary,
    picture: ({ picture }: Person, _: unknown, { cloud }: Context) => picture && urlOf(cloud, picture),
    // Other readers get an empty list, so they can't learn how this person signs in.
    identities: ({ id, providers = [] }: Person, _: unknown, { person }: Context) =>
      id === person.id ? providers.map((providerName) => ({ providerName })) : [],
  },
};
