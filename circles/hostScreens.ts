// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type CircleDetailsScreen_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null };
export const CircleDetailsScreen_CircleFragmentDoc = document<CircleDetailsScreen_CircleFragment, unknown>(`
fragment CircleDetailsScreen_Circle on Circle {
  id
  isMember
  owner {
    userId
  }
  managingGroups {
    edges {
      role
      node {
        userId
      }
    }
  }
}`, () => []);
export type CircleDetailsScreenQuery = { circle: CircleDetailsScreen_CircleFragment | null };
export type CircleDetailsScreenQueryVariables = { id: string };
export const CircleDetailsScreenDocument = document<CircleDetailsScreenQuery, CircleDetailsScreenQueryVariables>(`
query CircleDetailsScreen($id: ID!) {
  circle(id: $id) {
    ...CircleDetailsScreen_Circle
  }
}`, () => [CircleDetailsScreen_CircleFragmentDoc]);
export const useCircleDetailsScreenQuery = queryHook(CircleDetailsScreenDocument);
export const useCircleDetailsScreenLazyQuery = lazyQueryHook(CircleDetailsScreenDocument);
export type PostDetailsHeaderPostQuery = { post: { __typename: 'ActivePost'; id: string; author: { __typename: 'User'; userId: string; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocked: boolean | null; isBlocking: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; name: string | null; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; image: string | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null } | null } | { __typename: 'DeletedPost'; id: string } | null };
export type PostDetailsHeaderPostQueryVariables = { id: string };
export const PostDetailsHeaderPostDocument = document<PostDetailsHeaderPostQuery, PostDetailsHeaderPostQueryVariables>(`
query PostDetailsHeaderPost($id: ID!) {
  post(id: $id) {
    id
    ... on ActivePost {
      author {
        userId
        patient {
          id
          address {
            country
            state
            city
          }
        }
        isBlocked
        isBlocking
        profile {
          picture
          name
          givenName
          familyName
          displayName
        }
      }
      circle {
        id
        name
        image
        owner {
          userId
        }
        managingGroups {
          edges {
            role
            node {
              userId
            }
          }
        }
      }
    }
  }
}`, () => []);
export const usePostDetailsHeaderPostQuery = queryHook(PostDetailsHeaderPostDocument);
export const usePostDetailsHeaderPostLazyQuery = lazyQueryHook(PostDetailsHeaderPostDocument);
