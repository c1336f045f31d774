import { renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { restApiClient } from '@/core/rest';
import { storage } from '@/platform/device/storage';
import { TrackTileServiceProvider } from '../sync/serviceContext';
import { createTrackTileService } from '../sync/trackTileService';
import { useRecentCodedValues } from './useRecentCodedValues';

test('damaged entries among the stored recent values are skipped', async () => {
  const walk = { value: 600, code: { system: 'activities', code: 'walk' } };
  const stored = [null, 5, { value: 1 }, { ...walk, value: 'ten' }, walk];
  await storage.setItem('@norvale/track-tile/recent-values/activity', JSON.stringify(stored));
  const datastoreSettings = { account: 'norvaleovra', project: 'everybody' };
  const value = createTrackTileService(restApiClient.client, { datastoreSettings });
  const wrapper = (props: { children: ReactNode }) => createElement(TrackTileServiceProvider, { ...props, value });
  const { result } = renderHook(() => useRecentCodedValues('activity'), { wrapper });
  await waitFor(() => expect(result.current).toEqual([walk]));
});
