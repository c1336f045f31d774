// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type ProfileUserProfileFragment, ProfileUserFragmentDoc, PatientResidenceFragmentDoc, type BasicFastFragment, BasicFastFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type EditProfileUserFragment = { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; userSummary: string | null; picture: string | null; email: string | null; identities: Array<{ __typename: 'UserIdentity'; providerName: string | null }> | null } | null };
export const EditProfileUserFragmentDoc = document<EditProfileUserFragment, unknown>(`
fragment EditProfileUser on User {
  userId
  profile {
    displayName
    givenName
    familyName
    userSummary
    picture
    email
    identities {
      providerName
    }
  }
}`, () => []);
export type ProfilePicFragment = { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; picture: string | null } | null };
export const ProfilePicFragmentDoc = document<ProfilePicFragment, unknown>(`
fragment ProfilePic on User {
  userId
  profile {
    picture
  }
}`, () => []);
export type EditProfileScreenUserQueryQuery = { user: EditProfileUserFragment | null };
export type EditProfileScreenUserQueryQueryVariables = { userId: string };
export const EditProfileScreenUserQueryDocument = document<EditProfileScreenUserQueryQuery, EditProfileScreenUserQueryQueryVariables>(`
query EditProfileScreenUserQuery($userId: ID!) {
  user(userId: $userId) {
    ...EditProfileUser
  }
}`, () => [EditProfileUserFragmentDoc]);
export const useEditProfileScreenUserQueryQuery = queryHook(EditProfileScreenUserQueryDocument);
export const useEditProfileScreenUserQueryLazyQuery = lazyQueryHook(EditProfileScreenUserQueryDocument);
export type EditProfileUserCirclesQuery = { user: { __typename: 'User'; userId: string; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: { __typename: 'Circle'; id: string; type: Types.CircleType | null } }> } | null } | null };
export type EditProfileUserCirclesQueryVariables = { userId: string };
export const EditProfileUserCirclesDocument = document<EditProfileUserCirclesQuery, EditProfileUserCirclesQueryVariables>(`
query EditProfileUserCircles($userId: ID!) {
  user(userId: $userId) {
    userId
    circlesConnection {
      edges {
        node {
          id
          type
        }
      }
    }
  }
}`, () => []);
export const useEditProfileUserCirclesQuery = queryHook(EditProfileUserCirclesDocument);
export const useEditProfileUserCirclesLazyQuery = lazyQueryHook(EditProfileUserCirclesDocument);
export type UpdateUserProfileMutationMutation = { updateUser: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; familyName: string | null; givenName: string | null; userSummary: string | null } | null } | null };
export type UpdateUserProfileMutationMutationVariables = { userIn: Types.UserIn; userId: string };
export const UpdateUserProfileMutationDocument = document<UpdateUserProfileMutationMutation, UpdateUserProfileMutationMutationVariables>(`
mutation UpdateUserProfileMutation($userIn: UserIn!, $userId: ID!) {
  updateUser(userIn: $userIn, userId: $userId) {
    userId
    profile {
      familyName
      givenName
      userSummary
    }
  }
}`, () => []);
export const useUpdateUserProfileMutationMutation = mutationHook(UpdateUserProfileMutationDocument);
export type RequestEmailChangeMutation = { requestEmailChange: { __typename: 'RequestEmailChangeSuccess'; success: boolean | null } | { __typename: 'EmailAlreadySetError' | 'UserTypeNotAllowedError' } | null };
export type RequestEmailChangeMutationVariables = { email: string };
export const RequestEmailChangeDocument = document<RequestEmailChangeMutation, RequestEmailChangeMutationVariables>(`
mutation RequestEmailChange($email: String!) {
  requestEmailChange(email: $email) {
    ... on RequestEmailChangeSuccess {
      success
    }
  }
}`, () => []);
export const useRequestEmailChangeMutation = mutationHook(RequestEmailChangeDocument);
export type ConfirmEmailChangeMutation = { confirmEmailChange: { __typename: 'ConfirmEmailChangeSuccess'; success: boolean | null } | null };
export type ConfirmEmailChangeMutationVariables = { token: string };
export const ConfirmEmailChangeDocument = document<ConfirmEmailChangeMutation, ConfirmEmailChangeMutationVariables>(`
mutation ConfirmEmailChange($token: String!) {
  confirmEmailChange(token: $token) {
    ... on ConfirmEmailChangeSuccess {
      success
    }
  }
}`, () => []);
export const useConfirmEmailChangeMutation = mutationHook(ConfirmEmailChangeDocument);
export type ProfileUserQueryQuery = { user: { __typename: 'User'; userId: string; userCreateDate: string | null; profile: ProfileUserProfileFragment | null; isBlocked: boolean | null; isBlocking: boolean | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null } | null; fast: BasicFastFragment | null } | null };
export type ProfileUserQueryQueryVariables = { userId: string };
export const ProfileUserQueryDocument = document<ProfileUserQueryQuery, ProfileUserQueryQueryVariables>(`
query ProfileUserQuery($userId: ID!) {
  user(userId: $userId) {
    ...ProfileUser
    fast {
      ...BasicFast
    }
    patient {
      id
      ...PatientResidence
    }
  }
}`, () => [ProfileUserFragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export const useProfileUserQueryQuery = queryHook(ProfileUserQueryDocument);
export const useProfileUserQueryLazyQuery = lazyQueryHook(ProfileUserQueryDocument);
