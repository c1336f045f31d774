import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { coachingBannerState, type UpcomingSessions } from './coachingRules';
import { GroupSessionsBanner } from './GroupSessionsBanner';
import { bannerHeight, PersonalizedAdviceBanner } from './PersonalizedAdviceBanner';
import { useCoachingFeaturesEnabled } from './useCoachingFeaturesEnabled';

/** Advertises group sessions if there are any, and one-to-one coaching otherwise. */
export function CoachingSlot({ sessions = { isLoading: false, count: 0 } }: { sessions?: UpcomingSessions }) {
  const { isEnabled } = useCoachingFeaturesEnabled();
  const { groupSessionsDiscoverability } = useFeatures(Feature.groupSessionsDiscoverability);
  switch (coachingBannerState(isEnabled, sessions, groupSessionsDiscoverability)) {
    case 'disabled':
      return null;
    case 'loading':
      return <Spinner testID="learning-library-coaching-loader" style={styles.spinner} />;
    case 'group-sessions':
      return (
        <GroupSessionsBanner
          bodyText={t('afc1f757962b7ce651bb633b2d9311c2', { defaultValue: 'Take your health goals to the next level' })}
        />
      );
    case 'coaching':
      return <PersonalizedAdviceBanner />;
  }
}

const styles = StyleSheet.create({ spinner: { height: bannerHeight } });
