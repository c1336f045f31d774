// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../../graphql/document';
import { queryHook, lazyQueryHook } from '../../graphql/hooks';
export type ProfileUserQueryQuery = { user: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; email: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string } | null } | null };
export type ProfileUserQueryQueryVariables = { userId: string };
export const ProfileUserQueryDocument = document<ProfileUserQueryQuery, ProfileUserQueryQueryVariables>(`
query ProfileUserQuery($userId: ID!) {
  user(userId: $userId) {
    userId
    profile {
      email
      givenName
      familyName
    }
    patient {
      id
    }
  }
}`, () => []);
export const useProfileUserQueryQuery = queryHook(ProfileUserQueryDocument);
export const useProfileUserQueryLazyQuery = lazyQueryHook(ProfileUserQueryDocument);
