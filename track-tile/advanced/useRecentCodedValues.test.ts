import { renderHook, waitFor } from '@testing-library/react';
import { storage } from '@/platform/device/storage';
import { useRecentCodedValues } from './useRecentCodedValues';

test('damaged entries among the stored recent values are skipped', async () => {
  const walk = { value: 600, code: { system: 'activities', code: 'walk' } };
  const stored = [null, 5, { value: 1 }, { ...walk, value: 'ten' }, walk];
  await storage.setItem('@norvale/track-tile/recent-values/activity', JSON.stringify(stored));
  const { result } = renderHook(() => useRecentCodedValues('activity'));
  await waitFor(() => expect(result.current).toEqual([walk]));
});
