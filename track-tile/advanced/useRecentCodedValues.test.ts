/*
 * Runs the hook against real device storage and a real service, whose notifier stands in for the
 * user's recording. The stored list is read first, then two changes arrive, and the hook must show
 * all three kinds with the newest first.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { restApiClient } from '@/core/rest';
import { storage } from '@/platform/device/storage';
import { TrackTileServiceProvider } from '../sync/serviceContext';
import { createTrackTileService } from '../sync/trackTileService';
import { valuesContext } from '../testing/trackers';
import { useRecentCodedValues } from './useRecentCodedValues';

const recentOf = (code: string) => ({ value: 600, code: { system: 'activities', code } });

test('new values join the stored ones, also two at the same moment, and damaged ones are skipped', async () => {
  const walk = recentOf('walk');
  // Only the last entry passes: null, 5 and the text 'ten' give no finite number, and { value: 1 }
  // has no code.
  const stored = [null, 5, { value: 1 }, { ...walk, value: 'ten' }, walk];
  await storage.setItem('@norvale/track-tile/recent-values/activity', JSON.stringify(stored));
  const datastoreSettings = { account: 'norvaleovra', project: 'everybody' };
  const value = createTrackTileService(restApiClient.client, { datastoreSettings });
  const wrapper = (props: { children: ReactNode }) => createElement(TrackTileServiceProvider, { ...props, value });
  const { result } = renderHook(() => useRecentCodedValues('activity'), { wrapper });
  await waitFor(() => expect(result.current).toEqual([walk]));

  // Both changes are emitted without waiting between them. If the second read the list before the
  // first was stored, 'run' would be lost.
  for (const id of ['run', 'swim']) {
    const { value: amount, code } = recentOf(id);
    const tracker = { id, value: amount, createdDate: new Date().toISOString(), code: { coding: [code] } };
    value.notifier.emit('valuesChanged', [{ valuesContext, metricId: 'activity', tracker }]);
  }
  await waitFor(() => expect(result.current).toEqual([recentOf('swim'), recentOf('run'), walk]));
});
