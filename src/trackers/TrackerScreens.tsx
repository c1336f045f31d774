import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { TrackerDetails } from '@/track-tile';
import { useTrackerRoute } from './useTrackerRoute';

/** In place before the screen is drawn. */
function useHeaderTitle(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}

export function TrackerScreen() {
  const { params, ...host } = useTrackerRoute<'tiles/TrackTile'>();
  const { tracker, valuesContext } = params;
  useHeaderTitle(t('#', { defaultValue: 'Track {{name}}', name: tracker.name }));
  return <TrackerDetails {...host} {...{ tracker, valuesContext }} canEditUnit onError={presentKWError} />;
}
