import { buildNumberFormatter } from '@/core/format';
import { t } from '@/core/i18n';

/** Rewards are paid in US dollars, and read the same in every language. */
export const buildRewardString = (cents: number | null) =>
  buildNumberFormatter({ style: 'currency', currency: 'USD' })(['en-US']).format((cents ?? 0) / 100);

/** "1st" is English in every language, so its digit must be too: an Arabic user would read "١st". */
export const englishOrdinal = (count: number) => ({ count, ordinal: true, lng: 'en' });

const maximumLines = 5;

/** One line for each rewarded place. With `asText`, a single reward has no label, so that it fits into a sentence. */
export function useRewardText(rewards: readonly string[], asText = false) {
  if (rewards.length === 1)
    return rewards.map((reward) =>
      asText ? reward : t('Reward: {{reward}}', { defaultValue: 'Reward: {{reward}}', reward }),
    );
  return rewards.slice(0, maximumLines).map((reward, index) =>
    t('challenge-reward-for-place', {
      defaultValue_ordinal_one: '{{count}}st - {{reward}}',
      defaultValue_ordinal_two: '{{count}}nd - {{reward}}',
      defaultValue_ordinal_few: '{{count}}rd - {{reward}}',
      defaultValue_ordinal_other: '{{count}}th - {{reward}}',
      ...englishOrdinal(index + 1),
      reward,
    }),
  );
}
