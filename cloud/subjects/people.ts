import { GraphQLError } from 'graphql';
import type { UserIn } from '@/graphql/schemaTypes';
import type { Context, Resolvers } from '../graphql';
import { Refusal, type Route, signedIn } from '../routes';
import type { Person } from '../rows';
import { addressOf, keepFile } from './files';
import { patientIn } from './health';

const nameOf = ({ givenName, familyName }: Person) => `${givenName} ${familyName}`.trim();

export const routes: Route[] = [
  signedIn('GET /v1/user', ({ person }) => userOf(person)),

  signedIn('GET /v1/users/:id', ({ cloud, params }) => {
    const person = cloud.store.people.get(decodeURIComponent(params.id ?? ''));
    if (!person) throw new Refusal(404, 'NotFound', 'There is no such user');
    return userOf(person);
  }),

  signedIn('DELETE /v1/user', ({ cloud, person }) => {
    const own = { userId: person.id };
    for (const table of [cloud.store.sessions, cloud.store.memberships, cloud.store.installs, cloud.store.directives]) {
      for (const { id } of table.where(own)) table.remove(id);
    }
    for (const patient of cloud.store.patients.where(own)) {
      for (const table of [cloud.store.observations, cloud.store.procedures, cloud.store.goals]) {
        for (const { id } of table.where({ patientId: patient.id })) table.remove(id);
      }
      cloud.store.patients.remove(patient.id);
    }
    cloud.store.passwords.remove(person.id);
    cloud.store.people.remove(person.id);
  }),

  signedIn('PUT /v1/users/:id/picture', ({ cloud, person, params, bytes }) => {
    if (decodeURIComponent(params.id ?? '') !== person.id) throw new Refusal(403, 'Forbidden');
    const picture = keepFile(cloud, person.id, 'image/jpeg', bytes);
    cloud.store.people.put({ ...person, picture });
    return { downloadUrl: addressOf(cloud, picture) };
  }),
];

const userOf = (person: Person) => ({
  id: person.id,
  profile: { givenName: person.givenName, familyName: person.familyName, email: person.email },
});

export const resolvers: Resolvers = {
  Query: {
    user: (_: unknown, { userId }: { userId: string }, { cloud }: Context) => cloud.store.people.get(userId) ?? null,
  },
  Mutation: {
    updateUser: (_: unknown, { userId, userIn }: { userId: string; userIn: UserIn }, { cloud, person }: Context) => {
      if (userId !== person.id) throw new GraphQLError('Not allowed for this user');
      const { givenName, familyName, userSummary } = userIn.profile ?? {};
      return cloud.store.people.put({
        ...person,
        givenName: givenName ?? person.givenName,
        familyName: familyName ?? person.familyName,
        summary: userSummary ?? person.summary,
      });
    },
  },
  User: {
    userId: ({ id }: Person) => id,
    userCreateDate: ({ createdAt }: Person) => createdAt,
    isBlocked: ({ id }: Person, _: unknown, { person }: Context) => person.blocked?.includes(id) ?? false,
    isBlocking: ({ blocked }: Person, _: unknown, { person }: Context) => blocked?.includes(person.id) ?? false,
    profile: (person: Person) => person,
    moodV2: ({ id, mood }: Person) =>
      mood && { ...mood, id: `${id}-mood`, __typename: 'moodType' in mood ? 'OfficialMood' : 'CustomMood' },
    patient: ({ id }: Person, _: unknown, context: Context) => patientIn(context, id),
  },
  UserProfile: {
    name: nameOf,
    email: ({ id, email }: Person, _: unknown, { person }: Context) => (id === person.id ? email : null),
    displayName: nameOf,
    userSummary: ({ summary }: Person) => summary,
    picture: ({ picture }: Person, _: unknown, { cloud }: Context) => picture && addressOf(cloud, picture),
    identities: ({ providers }: Person) => providers?.map((providerName) => ({ providerName })) ?? [],
  },
};
