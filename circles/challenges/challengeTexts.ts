/*
 * Builds the sentences about a challenge's dates, the user's standing, the goal and the raffle
 * from a list item. Tense follows the item's hasStarted and isCompleted flags, so these functions
 * don't look at the clock themselves. Functions that return undefined leave it to the component to
 * show nothing.
 */
import { t } from '@/core/i18n';
import { getBadgeEmoji } from '../members/memberRules';
import { type ChallengeListItem, countCompletions, isSolo } from './challengeListItem';
import { englishOrdinal } from './rewards';

export const upcomingDates = ({ startDate, endDate }: ChallengeListItem) =>
  t('challenge-item-start-dates', {
    defaultValue: 'This challenge will start on {{startDate}} and will end on {{endDate}}',
    startDate,
    endDate,
  });

/**
 * Completion is checked first, then the start, which leaves the running challenge for last. An
 * item without a valid start date has hasStarted false and so gets the upcoming text.
 */
export function challengeDatesText(item: ChallengeListItem) {
  const { startDate, endDate } = item;
  if (item.isCompleted)
    return t('completed-challenge-dates', {
      defaultValue: 'This challenge started on {{startDate}} and ended on {{endDate}}',
      startDate,
      endDate,
    });
  if (!item.hasStarted) return upcomingDates(item);
  return t('active-challenge-item-dates', {
    defaultValue: 'This challenge started on {{startDate}} and will end on {{endDate}}',
    startDate,
    endDate,
  });
}

function rankText(count: number, isCompleted: boolean) {
  // The empty string keeps the placeholder from being filled with undefined for ranks that have no
  // emoji. The values are spread into both calls below, and they have to include count, which the
  // texts show.
  const values = { ...englishOrdinal(count), emojiBadge: getBadgeEmoji(count) ?? '' };
  return isCompleted
    ? t('challenge-final-place', {
        defaultValue_ordinal_one: 'You finished in {{count}}st place {{emojiBadge}}',
        defaultValue_ordinal_two: 'You finished in {{count}}nd place {{emojiBadge}}',
        defaultValue_ordinal_few: 'You finished in {{count}}rd place {{emojiBadge}}',
        defaultValue_ordinal_other: 'You finished in {{count}}th place {{emojiBadge}}',
        ...values,
      })
    : t('challenge-rewards-by-ordinal-position', {
        defaultValue_ordinal_one: 'You are currently in {{count}}st place {{emojiBadge}}',
        defaultValue_ordinal_two: 'You are currently in {{count}}nd place {{emojiBadge}}',
        defaultValue_ordinal_few: 'You are currently in {{count}}rd place {{emojiBadge}}',
        defaultValue_ordinal_other: 'You are currently in {{count}}th place {{emojiBadge}}',
        ...values,
      });
}

/**
 * The default texts have a singular for 1, as in "1 time", and a plural for other counts, as in "0
 * times" or "5 times".
 */
const completionsText = (count: number, isCompleted: boolean) =>
  isCompleted
    ? t('challenge-completion-completed', {
        defaultValue_one: 'You reached the goal {{count, number}} time',
        defaultValue_other: 'You reached the goal {{count, number}} times',
        count,
      })
    : t('challenge-completion-in-progress', {
        defaultValue_one: 'You have reached the goal {{count, number}} time so far',
        defaultValue_other: 'You have reached the goal {{count, number}} times so far',
        count,
      });

/** The signed-in user's progress or rank. Undefined if they don't take part. */
export function statusText({ challenge, isCompleted }: ChallengeListItem) {
  // A team challenge has no myStatus, so the guard must come before reading it.
  const status = isSolo(challenge) ? challenge.myStatus : null;
  if (status?.__typename === 'CompletionChallengeParticipant')
    return completionsText(countCompletions(status), isCompleted);
  // A competitor without a rank yet gets no text. A participant in a completion challenge gets one
  // even with no completions, because 0 is a valid count.
  return status && status.rank !== null ? rankText(status.rank, isCompleted) : undefined;
}

/**
 * The config's fields are spread into the call as the values for the placeholders, so the names in
 * the texts must match the fields. With a threshold of 5000, the metric "steps" and a
 * thresholdCount of 10, the English default reads "Goal: Earn 5,000 steps 10 times during the
 * challenge period".
 */
export function goalText({ challenge: { activityConfig: config } }: ChallengeListItem) {
  if (!config) return undefined;
  return config.__typename === 'CompetitionActivityConfig'
    ? t('challenge-competition-activity-description', { defaultValue: 'Goal: Earn the most {{metric}}', ...config })
    : t('challenge-completion-activity-description', {
        defaultValue:
          'Goal: Earn {{threshold, number}} {{metric}} {{thresholdCount, number}} times during the challenge period',
        ...config,
      });
}

/**
 * The count is at least present and not zero here, because the caller skips an undefined
 * raffleWinners and the item builder turns 0 into undefined.
 */
export const raffleText = (count: number) =>
  t('challenge-raffle-winners', {
    defaultValue_one: '{{count, number}} winner chosen at random',
    defaultValue_other: '{{count, number}} winners chosen at random',
    count,
  });
