/*
 * Decides which tabs a circle shows, and whether the user has challenges at all. The tab list is a
 * pure function of the facts passed in; the hook derives its answer from the app, feature flags
 * and account products.
 */
import { CircleDetailTabs, isChallengePurpose } from '@/circles';
import { isCurrentAppZQ } from '@/core/config';
import { Feature, useFeatures } from '@/core/features';
import { useGetAccountProductsQuery } from '@/graphql/mainApiDocuments.generated';
import { type CirclePurpose, Products } from '@/graphql/schemaTypes.generated';

const { Discussions, Announcements, Challenges, Members, ChallengeParticipants } = CircleDetailTabs;

type Facts = { hasChallenges: boolean; purpose?: CirclePurpose | null; disableMembersTab?: boolean };

export function shownTabs({ hasChallenges, purpose, disableMembersTab }: Facts): CircleDetailTabs[] {
  // Has to come before the general case: participants replace both the challenges and the members
  // tab here, and `disableMembersTab` has no effect.
  if (hasChallenges && isChallengePurpose(purpose)) return [Discussions, Announcements, ChallengeParticipants];
  return [Discussions, Announcements, ...(hasChallenges ? [Challenges] : []), ...(disableMembersTab ? [] : [Members])];
}

/** Challenges exist in the longevity app only: for everybody, or for the users of a corporate account. */
export function useHasChallenges() {
  const features = useFeatures(Feature.challengesScreen, Feature.employerChallengesV2);
  const { data } = useGetAccountProductsQuery();
  // False until the products have loaded, so challenges that depend on `employerChallengesV2` can
  // turn up after the first render.
  const isCorporate = Boolean(data?.accounts?.some((account) => account.products?.includes(Products.Brellis)));
  return isCurrentAppZQ() && (features.challengesScreen || (features.employerChallengesV2 && isCorporate));
}
