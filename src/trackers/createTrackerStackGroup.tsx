import type { createStackNavigator } from '@react-navigation/stack';
import { type ReactElement, Suspense } from 'react';
import { ActivityIndicatorView, createStackBuilder } from '@/common/brand';
import { t } from '@/core/i18n';
import { TrackerScreen } from './TrackerScreens';

type Stack = Pick<ReturnType<typeof createStackNavigator>, 'Group' | 'Screen'>;

const untilLoaded = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<ActivityIndicatorView message={t('#', { defaultValue: 'Loading' })} />}>{children}</Suspense>
);

export const createTrackerStackGroup = createStackBuilder((Stack: Stack) => (
  <Stack.Group screenLayout={untilLoaded}>
    <Stack.Screen name="tiles/TrackTile" component={TrackerScreen} />
  </Stack.Group>
));
