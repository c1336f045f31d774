/*
 * Shows challenges in cards by category: invitations if given, then active and completed ones.
 * Data comes in as lists with their own loading, error and refetch, so the same screen serves the
 * user's own challenges and a caller with other lists. Categories are derived again on each
 * render, and the items get the refetch functions to reload the lists after an action. Pulling
 * down and retrying after an error share one refresh.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DividedList, VerticalList } from '@/common/lists';
import { LoadFailure } from '@/common/states';
import { AppColors, Margin, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { errorClient, PerformanceMonitoring } from '@/core/monitoring';
import { RefreshControl } from '@/platform/views/refreshControl';
import { type CircleTabProps, useTabScrolling } from '../CircleTabList';
import { CategoryCard, ChallengeFlagIcon } from './CategoryCard';
import { ChallengeItem } from './ChallengeItem';
import { separateActiveAndCompletedChallenges } from './challengeListItem';
import { GradientHeader } from './GradientHeader';
import { type ChallengeList, useChallengeInvitations, useChallenges } from './useChallenges';

type Props = CircleTabProps & {
  challenges: ChallengeList;
  /** Without them there is no card for invitations. */
  invitations?: ChallengeList;
  /**
   * Drops the introduction above the cards.
   */
  hideHeader?: boolean;
};

/** All of the signed-in user's challenges and invitations. */
export default function MyChallengesScreen() {
  // Passing the invitations list is what adds the invitations card, even when that list is empty.
  return <ChallengesScreen challenges={useChallenges()} invitations={useChallengeInvitations()} />;
}

export function ChallengesScreen({ challenges, invitations, hideHeader, ...tab }: Props) {
  const scrolling = useTabScrolling(tab);
  // The empty dependency list ties the report to mounting, so refreshes and other renders don't
  // repeat it.
  useEffect(() => PerformanceMonitoring.reportScreenChange('Circle Challenges'), []);
  // Starts both requests at once. Without invitations the second entry is undefined, which
  // Promise.all accepts. A rejection of either goes to errorClient, so the callers need not handle
  // the promise.
  const refresh = () => void Promise.all([challenges.refetch(), invitations?.refetch()]).catch(errorClient.notify);

  // Props after the spread replace those from scrolling, so the content style is merged by hand
  // and the refresh control is given its progressViewOffset. Within a card, an error takes the
  // place of the empty text, but items that are still in the list remain visible below it. Each
  // item is keyed by its id, which lets it keep its expanded state across a refresh.
  return (
    <VerticalList
      {...scrolling}
      style={styles.list}
      contentContainerStyle={[scrolling.contentContainerStyle, styles.content]}
      // The cards show spinners of their own during a refresh.
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={refresh} progressViewOffset={scrolling.progressViewOffset} />
      }
      ListHeaderComponent={hideHeader ? null : <Introduction />}
      data={categoriesOf(challenges, invitations)}
      keyExtractor={({ color }) => color}
      renderItem={({ item: { color, title, list, items, empty } }) => (
        <CategoryCard
          color={color}
          headerIcon={<ChallengeFlagIcon color={color} />}
          title={title}
          loading={list.loading}
        >
          {list.error ? (
            <LoadFailure isPart onRetry={refresh} />
          ) : (
            items.length === 0 && <P1 style={styles.empty}>{empty}</P1>
          )}
          <DividedList>
            {items.map((item) => (
              <ChallengeItem
                key={item.id}
                challenge={item}
                refetchChallenges={challenges.refetch}
                refetchInvitations={invitations?.refetch}
              />
            ))}
          </DividedList>
        </CategoryCard>
      )}
    />
  );
}

/**
 * The active and completed cards share one list, so they load, fail and retry together and differ
 * only in their items. Invitations are shown as they come, without the filter for hidden or
 * completed ones. The colour is also the list key, so a new category needs a colour of its own.
 */
function categoriesOf(challenges: ChallengeList, invitations?: ChallengeList) {
  const { activeChallengeList, completedChallengeList } = separateActiveAndCompletedChallenges(challenges.data);
  // A missing invitations list gives an empty array here, which flat() removes.
  return [
    invitations
      ? {
          color: AppColors.challengeInvitation,
          title: t('invitations', { defaultValue: 'Invitations' }),
          list: invitations,
          items: invitations.data,
          empty: t('no-pending-invitations', { defaultValue: 'No pending invitations.' }),
        }
      : [],
    {
      color: AppColors.challengeActive,
      title: t('activeChallenges', { defaultValue: 'Active Challenges' }),
      list: challenges,
      items: activeChallengeList,
      empty: t('no-active-challenges', { defaultValue: 'No active challenges.' }),
    },
    {
      color: AppColors.challengeCompleted,
      title: t('completedChallenges', { defaultValue: 'Completed Challenges' }),
      list: challenges,
      items: completedChallengeList,
      empty: t('no-completed-challenges', { defaultValue: 'No completed challenges.' }),
    },
  ].flat();
}

/**
 * Leaves out the header's title and uses only the smaller subtitle above the text.
 */
const Introduction = () => (
  <GradientHeader
    gradientColors={[AppColors.challengeInvitation, AppColors.ovraLavender]}
    subtitle={t('challenges-screen-title', { defaultValue: 'What are Challenges?' })}
  >
    <P1 onDark>
      {t('challenges-screen-subtitle', {
        defaultValue:
          'Participating in a challenge is a great way to get engaged with your health, whether it is just for fun or if you are competing against others.',
      })}
    </P1>
  </GradientHeader>
);

/**
 * The cards have no bottom margin, so this padding leaves the space below the last one.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: AppColors.backgroundLightGray },
  content: { paddingBottom: Margin.medium },
  empty: { padding: Padding.standard, color: AppColors.subtitleGray, textAlign: 'center' },
});
