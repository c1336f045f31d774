import { StackActions, useNavigation } from '@react-navigation/native';
import { type ReactNode, Suspense, useLayoutEffect } from 'react';
import { ActivityIndicatorView } from '@/common/loading';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { AdvancedTrackerDetails, AdvancedTrackerEditor, ManageTrackers, TrackerDetails } from '@/track-tile';
import { kindIcon } from './kindIcons';
import { advancedTrackerEditorRoute, trackerRoute } from './routes';
import { SaveValueButton } from './SaveValueButton';
import { useTrackerRoute } from './useTrackerRoute';

/** The title is there at once; what the screen shows is loaded when it is first opened. */
function TitledScreen({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <Suspense fallback={<ActivityIndicatorView message={title} />}>{children}</Suspense>;
}

export function TrackerScreen() {
  const { params, ...host } = useTrackerRoute<'tiles/TrackTile'>();
  const { tracker, valuesContext } = params;
  return (
    <TitledScreen title={t('536e09bd0562b5227aff0c4767bb73ac', { defaultValue: 'Track {{name}}', name: tracker.name })}>
      <TrackerDetails {...host} {...{ tracker, valuesContext }} canEditUnit onError={presentKWError} />
    </TitledScreen>
  );
}

export function SettingsScreen() {
  const { params, ...host } = useTrackerRoute<'trackTileSettings'>();
  const { navigate } = useNavigation();
  return (
    <TitledScreen title={t('825b3e041bc87cc8d2227354b021e9e5', { defaultValue: 'Veror-Uz Items' })}>
      <ManageTrackers {...host} onOpenTracker={(tracker) => navigate(...trackerRoute({ ...params, tracker }))} />
    </TitledScreen>
  );
}

export function AdvancedTrackerDetailsScreen() {
  const { params, trackTileService } = useTrackerRoute<'advancedTrackerDetails'>();
  const { tracker, valuesContext } = params;
  const navigation = useNavigation();
  return (
    <TitledScreen title={tracker.name}>
      <AdvancedTrackerDetails
        {...{ trackTileService, tracker, valuesContext }}
        icons={kindIcon}
        onEditValue={(trackerValue) =>
          navigation.dispatch(StackActions.push(...advancedTrackerEditorRoute({ ...params, trackerValue })))
        }
        onError={presentKWError}
      />
    </TitledScreen>
  );
}

export function AdvancedTrackerEditorScreen() {
  const { params, trackTileService } = useTrackerRoute<'advancedTrackerEditor'>();
  const { tracker, trackerValue, valuesContext } = params;
  return (
    <TitledScreen title={t('e231b9f422b0f4e3f42e8b094f1afed6', { defaultValue: 'Edit {{name}}', name: tracker.name })}>
      <SaveValueButton />
      <AdvancedTrackerEditor {...{ trackTileService, tracker, trackerValue, valuesContext }} />
    </TitledScreen>
  );
}
