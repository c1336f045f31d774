/*
 * Shows a circle's formatted monthly fee as a titled section, provided that the feature is
 * switched on.
 */
import { P1 } from '@/common/theme';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { CircleAboutSection } from '../../about/CircleAboutSection';
import { formatCircleFee } from '../../about/circleFee';

/** The section of the About page. A free circle has none. */
export function CircleSubscriptionFeeSection({ subscriptionFeeCents }: { subscriptionFeeCents?: number }) {
  const { subscriptionCircles } = useFeatures('subscriptionCircles');
  // A fee of 0 is treated like a missing one, so callers can pass either for a free circle.
  if (!subscriptionCircles || !subscriptionFeeCents) return null;
  return (
    <CircleAboutSection title={t('subscription-fee-header-title', { defaultValue: 'Subscription Fee' })}>
      <P1>{formatCircleFee(subscriptionFeeCents)}</P1>
    </CircleAboutSection>
  );
}
