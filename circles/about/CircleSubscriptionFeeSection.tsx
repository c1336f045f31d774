/*
 * Shows what a paid circle costs, provided that the subscriptionCircles flag is on.
 */
import { P1 } from '@/common/theme';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { formatCircleFee } from '../model/circleFee';
import { CircleAboutSection } from './CircleAboutSection';

/** Renders nothing for a free circle. */
export function CircleSubscriptionFeeSection({ subscriptionFeeCents }: { subscriptionFeeCents?: number }) {
  // The flag is read here and not in the presenter. A fee of 0 and a missing fee are treated
  // alike, as free.
  const { subscriptionCircles } = useFeatures('subscriptionCircles');
  if (!subscriptionCircles || !subscriptionFeeCents) return null;
  return (
    <CircleAboutSection title={t('subscription-fee-header-title', { defaultValue: 'Subscription Fee' })}>
      <P1>{formatCircleFee(subscriptionFeeCents)}</P1>
    </CircleAboutSection>
  );
}
