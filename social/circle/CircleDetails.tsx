/*
 * Builds the view of one circle: a collapsing header, the tabs that suit the circle, and a join
 * bar below them for users who are not members. Data from `useCircleDetails` flows down through
 * props into the header, the tab contents and the bar. Loading flows the other way: the circle,
 * the join check and the members tab are merged into one flag, which goes up to the parent through
 * `setIsCircleLoading`. A missing circle replaces the whole view.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ChallengeParticipants,
  ChallengesScreen,
  CircleDetailsHeader,
  CircleDetailsMembers,
  type CircleDetailTabs,
  type CircleTabProps,
  circleHeaderHeight,
  type UpdateCacheOnJoinCircle,
  useChallenges,
} from '@/circles';
import { AppColors } from '@/common/theme';
import type { CirclePurpose } from '@/graphql/schemaTypes.generated';
import { CircleDetailsAnnouncements } from './CircleDetailsAnnouncements';
import { CircleDetailsDiscussions } from './CircleDetailsDiscussions';
import { JoinBar } from './JoinBar';
import { MissingCircle } from './MissingCircle';
import { shownTabs, useHasChallenges } from './shownTabs';
import { CollapsingTabs } from './tabs/CollapsingTabs';
import { useCircleDetails } from './useCircleDetails';

type Props = {
  circleId: string;
  updateCacheOnJoinCircle?: UpdateCacheOnJoinCircle;
  /** The tab to show first. */
  circleDetailTab?: CircleDetailTabs;
  setIsCircleLoading?: (isLoading: boolean) => void;
  disableMembersTab?: boolean;
  /** Overrides the circle's own, so that the tabs are right before it has loaded. */
  circlePurpose?: CirclePurpose;
};

export function CircleDetails({ circleId, updateCacheOnJoinCircle, setIsCircleLoading, ...props }: Props) {
  const { circle, partialCircle, isMissing, access, isCircleLoading, isJoinCheckLoading, retryCircle, reloadCircle } =
    useCircleDetails(circleId);
  const challenges = useChallenges({ sourceCircleId: circleId });
  const tabs = shownTabs({
    hasChallenges: useHasChallenges(),
    purpose: props.circlePurpose ?? partialCircle?.purpose,
    disableMembersTab: props.disableMembersTab,
  });

  // Starts as false because the members tab reports its own loading. Starting as true would leave
  // the parent waiting when that tab is not shown.
  const [isMembersLoading, setIsMembersLoading] = useState(false);
  const isLoading = isCircleLoading || isJoinCheckLoading || isMembersLoading;
  // Runs before the early return below, so hooks keep their order and the parent also hears about
  // a missing circle. The setter is a dependency, so pass a stable function, or the effect repeats
  // on each render.
  useEffect(() => setIsCircleLoading?.(isLoading), [isLoading, setIsCircleLoading]);

  if (isMissing) return <MissingCircle />;

  const feed = { ...access, circleId, circle, updateCacheOnJoinCircle, retryCircle };
  // Keyed by tab type, so a new tab without contents here fails the type check. The values are
  // functions, so an element is created only when `CollapsingTabs` asks for that tab.
  const contents: Record<CircleDetailTabs, (tab: CircleTabProps) => ReactNode> = {
    discussions: (tab) => <CircleDetailsDiscussions {...feed} tab={tab} />,
    announcements: (tab) => <CircleDetailsAnnouncements {...feed} tab={tab} />,
    challenges: (tab) => <ChallengesScreen {...tab} challenges={challenges} hideHeader />,
    members: (tab) => (
      <CircleDetailsMembers {...tab} {...access} circleId={circleId} setIsMembersLoading={setIsMembersLoading} />
    ),
    challengeParticipants: (tab) => <ChallengeParticipants {...tab} circle={partialCircle} retryCircle={retryCircle} />,
  };

  return (
    <View testID="circle-details" style={styles.screen}>
      <CollapsingTabs
        tabs={tabs}
        initialTab={props.circleDetailTab}
        header={
          <CircleDetailsHeader
            circle={partialCircle}
            headerHeight={circleHeaderHeight}
            onCloseCircleCoaching={reloadCircle}
          />
        }
        headerHeight={circleHeaderHeight}
        renderTab={(key, tab) => contents[key](tab)}
      />
      {access.isMember === false && (
        <JoinBar
          circle={isCircleLoading ? undefined : circle}
          isSubscriptionCircle={access.isSubscriptionCircle}
          updateCacheOnJoinCircle={updateCacheOnJoinCircle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
