import { useState } from 'react';
import { CoachCategory } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { ConnectWrapper, useUpcomingMobileGroupSessions, WidgetVariant } from '@/experts';

import { type AdviceOffer, adviceOffer, coachingBannerState } from './coachingRules';
import { GroupSessionsBanner } from './GroupSessionsBanner';
import { LoadingBanner, PersonalizedAdviceBanner } from './PersonalizedAdviceBanner';

/** Advertises group sessions if there are any, and one-to-one coaching otherwise. */
export default function ExpertBanner() {
  const { isLoading, data } = useUpcomingMobileGroupSessions();
  const { groupSessionsDiscoverability } = useFeatures(Feature.groupSessionsDiscoverability);
  const count = data?.groupSessions?.edges.length ?? 0;
  switch (coachingBannerState({ isLoading, count }, groupSessionsDiscoverability)) {
    case 'loading':
      return <LoadingBanner />;
    case 'group-sessions':
      return <GroupSessionsBanner bodyText={t('Take your health goals to the next level')} />;
    case 'coaching':
      return <AdviceBanner />;
  }
}

/** Gets the experts' pictures and prices from an expert widget that renders nothing itself. */
function AdviceBanner() {
  const [offer, setOffer] = useState<AdviceOffer>();
  return (
    <>
      <PersonalizedAdviceBanner offer={offer} />
      <ConnectWrapper
        category={CoachCategory.Weightloss}
        sourceScreen="Personalized Advice Banner"
        variant={WidgetVariant.transparent}
        render={() => null}
        // Another coupon makes the widget reload. If that fails, keep the known offer.
        onInitializationEvent={(experts) => !experts.error && setOffer(adviceOffer(experts))}
      />
    </>
  );
}
