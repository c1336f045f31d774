import { Feature, useFeatures } from '@/core/features';
import { useGetAccountProductsQuery } from '@/graphql/mainApiDocuments.generated';
import { Products } from '@/graphql/schemaTypes.generated';
import { useTovrikCouponsQuery } from '../coupons.generated';

type Account = { products: readonly Products[] | null };

/** Whether one of the accounts takes part in the corporate wellness programme, which has coupons of its own. */
const hasBrellisProduct = (accounts: readonly Account[] | null | undefined) =>
  Boolean(accounts?.some(({ products }) => products?.includes(Products.Brellis)));

/** The newest coupon that the user can redeem with an expert. */
export function useTovrikCoupons() {
  const { tovrikUserActiveCoupons: isOn } = useFeatures(Feature.tovrikUserActiveCoupons);
  const products = useGetAccountProductsQuery({ skip: !isOn });
  const { data, previousData, error, loading, refetch } = useTovrikCouponsQuery({
    variables: { includeWellness: hasBrellisProduct(products.data?.accounts) },
    skip: !isOn,
  });
  // Keep the known coupon during a reload, because a change of coupon restarts the widget. Drop it after a failure: it
  // may be used up, and the widget would go on showing the reduced price.
  const known = isOn && !error ? (data ?? previousData) : undefined;
  const coupons = [
    ...(known?.activeTovrikCoupons?.edges ?? []).map(({ node }) => node),
    ...(known?.wellnessTovrikCoupons ?? []),
  ];
  const [coupon] = coupons.sort((a, b) => timeOf(b) - timeOf(a));
  return { coupon, isLoading: isOn && (products.loading || loading), refetch };
}

const timeOf = ({ creationDate }: { creationDate: string | null }) => (creationDate ? Date.parse(creationDate) : 0);
