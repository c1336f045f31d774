/*
 * Opens the details screen for a video and records the view. The hook looks up the user's
 * organization and binds it with the navigation, so that a list only has to pass the tapped item.
 */
import { useStableCallback } from '@/common/helpers';
import { type ScreenNavigation, useScreenNavigation } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { AccountStatus, Products } from '@/graphql/schemaTypes.generated';
import { type LesMillsVideoFragment, useGetAccountsQuery } from '../partnerVideos.generated';
import { lesMillsVideoDetailsScreenRoute } from '../routes';

export function redirectToVideoDetailsPage(
  item: LesMillsVideoFragment,
  navigation: Pick<ScreenNavigation, 'push'>,
  organizationName?: string | null,
) {
  // The tracking call isn't awaited, so the screen opens without waiting for it. A null or empty
  // organization name leaves its key out of the event.
  void Analytics.track(Events.exerciseVideo.viewed, {
    'Video name': item.title,
    ...(organizationName && { 'Organization Name': organizationName }),
  });
  navigation.push(...lesMillsVideoDetailsScreenRoute({ item }));
}

export function useOpenVideoDetails() {
  const navigation = useScreenNavigation();
  // Takes the first active account with this product. Until the accounts have loaded this is
  // undefined, and a tap then still opens the video but is tracked without an organization.
  const organization = useGetAccountsQuery().data?.accounts?.find(
    ({ products, status }) => products?.includes(Products.Brellis) && status === AccountStatus.ACTIVE,
  );
  return useStableCallback((item: LesMillsVideoFragment) =>
    redirectToVideoDetailsPage(item, navigation, organization?.name),
  );
}
