import { useCallback, useEffect, useState } from 'react';
import { getRecentProcedures, type RecentProcedure, type RecentProcedureKeys } from '../sections/recentProcedures';

/** The recent entries, and a function that reads them again after a change. */
export function useRecents(key: RecentProcedureKeys) {
  const [recents, setRecents] = useState<RecentProcedure[]>([]);
  const reload = useCallback(async () => setRecents(await getRecentProcedures(key)), [key]);
  useEffect(() => void reload(), [reload]);
  return [recents, reload] as const;
}
