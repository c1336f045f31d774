/*
 * Pushes the editor's route onto the current navigation. The returned function changes only when
 * the navigation object does, so it can be a dependency of effects.
 */
import { useCallback } from 'react';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { type FieldSelectParams, fieldModalRoute } from './routes';

/** Returns a function that opens a field's editor. */
export function useFieldModalRoute() {
  const navigation = useScreenNavigation();
  return useCallback(
    (params: FieldSelectParams) => navigation.dispatch(pushAction(...fieldModalRoute(params))),
    [navigation],
  );
}
