/*
 * Wraps the tracker components as navigation screens. Each screen takes its params and service
 * from `useTrackerRoute` and sets its own header title. When one screen opens another it spreads
 * its own params into the new route, so the service kind and the values context stay the same
 * along the way.
 */
import { useLayoutEffect } from 'react';
import { useScreenNavigation } from '@/common/navigation';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { AdvancedTrackerDetails, AdvancedTrackerEditor, ManageTrackers, TrackerDetails } from '@/track-tile';
import { kindIcon } from './kindIcons';
import { advancedTrackerEditorRoute, trackerRoute } from './routes';
import { SaveValueButton } from './SaveValueButton';
import { useTrackerRoute } from './useTrackerRoute';

/**
 * A layout effect sets the title before the screen is painted, and again whenever the text
 * changes.
 */
function useTitle(title: string) {
  const navigation = useScreenNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}

export function TrackerScreen() {
  const { params, ...host } = useTrackerRoute<'tiles/TrackTile'>();
  const { tracker, valuesContext } = params;
  useTitle(t('Track {{name}}', { name: tracker.name }));
  return <TrackerDetails {...host} {...{ tracker, valuesContext }} canEditUnit onError={presentKWError} />;
}

/**
 * The params hold no tracker yet. The chosen one is added to them, which completes what the
 * tracker route needs.
 */
export function SettingsScreen() {
  const { params, ...host } = useTrackerRoute<'trackTileSettings'>();
  const { navigate } = useScreenNavigation();
  useTitle(t('Veror-Uz Items'));
  return <ManageTrackers {...host} onOpenTracker={(tracker) => navigate(...trackerRoute({ ...params, tracker }))} />;
}

/**
 * Passes the `kindIcon` function as `icons`, where the plain tracker screens pass the brand's
 * icons. `push` adds a new editor screen even if one is already on the stack.
 */
export function AdvancedTrackerDetailsScreen() {
  const { params, trackTileService } = useTrackerRoute<'advancedTrackerDetails'>();
  const { tracker, valuesContext } = params;
  const navigation = useScreenNavigation();
  useTitle(tracker.name);
  return (
    <AdvancedTrackerDetails
      {...{ trackTileService, tracker, valuesContext }}
      icons={kindIcon}
      onEditValue={(trackerValue) => navigation.push(...advancedTrackerEditorRoute({ ...params, trackerValue }))}
      onError={presentKWError}
    />
  );
}

/**
 * The save button is a child of the editor because its press needs a mounted editor to answer it.
 * It also presents a failed save, so no `onError` is passed here.
 */
export function AdvancedTrackerEditorScreen() {
  const { params, trackTileService } = useTrackerRoute<'advancedTrackerEditor'>();
  const { tracker, trackerValue, valuesContext } = params;
  useTitle(t('Edit {{name}}', { name: tracker.name }));
  return (
    <AdvancedTrackerEditor {...{ trackTileService, tracker, trackerValue, valuesContext }}>
      <SaveValueButton />
    </AdvancedTrackerEditor>
  );
}
