/*
 * Connects a circle's owner to the expert widget and picks what to show while its data arrives.
 * ConnectWrapper loads the coach by the circle's account and expert id, then hands its state to
 * the render function. The spinner fills the screen only while there is no coach yet; a reload
 * with a coach at hand keeps the content mounted.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/common/loading';
import { experiments, useFeatureBasedExperiment } from '@/core/experiments';
import { ConnectWrapper, WidgetVariant } from '@/experts';
import type { CircleCoachingParams } from '../routes';
import { CircleCoachingContent } from './CircleCoachingContent';

/** The circle's owner as a coach, with their group sessions. */
export function CircleCoaching({ circle, onUnmount }: CircleCoachingParams) {
  const showGuarantee = useFeatureBasedExperiment(experiments.moneyBackGuarantee);
  const showRating = useFeatureBasedExperiment(experiments.groupSessionRating);
  // The callback is itself the effect's cleanup. It would also run when a new function is passed,
  // so callers should keep it stable.
  useEffect(() => onUnmount, [onUnmount]);

  return (
    <ConnectWrapper
      variant={WidgetVariant.transparent}
      moneyBackGuarantee={showGuarantee}
      showExpertRating={showRating}
      sourceScreen="Personalized Coaching"
      account={circle.tovrikConfig.account}
      expertIdFilter={circle.tovrikConfig.expertId}
      style={{ flex: 1, alignItems: 'stretch' }}
      render={({ loadingInitialData, ...widget }) =>
        loadingInitialData && !widget.widgetState.expertiseSourceData ? (
          <View style={{ flex: 1, justifyContent: 'center' }}>
            <Spinner testID="widgetDataLoading" />
          </View>
        ) : (
          <CircleCoachingContent
            {...widget}
            {...{ circle, showGuarantee, showRating }}
            loadingWidgetData={loadingInitialData}
          />
        )
      }
    />
  );
}
