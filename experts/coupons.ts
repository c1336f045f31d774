// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
export type TovrikCouponsQuery = { activeTovrikCoupons: { __typename: 'TovrikCouponsConnection'; edges: Array<{ __typename: 'TovrikCouponsEdge'; node: { __typename: 'TovrikCoupon'; id: string; creationDate: string | null } }> } | null; wellnessTovrikCoupons?: Array<{ __typename: 'TovrikCoupon'; id: string; creationDate: string | null }> | null };
export type TovrikCouponsQueryVariables = { includeWellness: boolean };
export const TovrikCouponsDocument = document<TovrikCouponsQuery, TovrikCouponsQueryVariables>(`
query TovrikCoupons($includeWellness: Boolean!) {
  activeTovrikCoupons {
    edges {
      node {
        id
        creationDate
      }
    }
  }
  wellnessTovrikCoupons @include(if: $includeWellness) {
    id
    creationDate
  }
}`, () => []);
export const useTovrikCouponsQuery = queryHook(TovrikCouponsDocument);
export const useTovrikCouponsLazyQuery = lazyQueryHook(TovrikCouponsDocument);
