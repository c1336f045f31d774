import { type Dispatch, useEffect, useState } from 'react';
import { useLatestRequest, useStableCallback } from '@/common/helpers';
import { useApi } from '../api';
import { setExpertiseSources, type WidgetAction, type WidgetState } from '../state';
import { type ExpertSearch, getFullPageExpertiseSources } from './expertPaging';

type Result = { error: unknown; loading: boolean; result: ExpertSearch | null };

/** Searches the account's experts, again whenever the selected skills change. */
export function useExpertiseSources(widget: { widgetState: WidgetState; dispatch: Dispatch<WidgetAction> }) {
  const { account, options, conversationTypes, skillCategories, coupon = null } = widget.widgetState;
  const { directory, tag, expertIdFilter } = options;
  const { getPagedExpertiseSources } = useApi();
  const startRequest = useLatestRequest();
  const [state, setState] = useState<Result>({ error: null, loading: true, result: null });

  /** Resolves to the experts, or to undefined if the search has failed or a newer one has started. */
  const refetch = useStableCallback(async () => {
    const isLatest = startRequest();
    setState((previous) => ({ ...previous, loading: true }));
    const parameters = { account, directory, tag, expertIdFilter, conversationTypes, skillCategories, coupon };
    try {
      const result = await getFullPageExpertiseSources(getPagedExpertiseSources, parameters);
      if (!isLatest()) return undefined;
      setState({ error: null, loading: false, result });
      widget.dispatch(setExpertiseSources(result));
      return result;
    } catch (error) {
      if (isLatest()) setState((previous) => ({ ...previous, error, loading: false }));
      return undefined;
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new search starts for each of these, not for a coupon.
  useEffect(() => {
    void refetch();
  }, [account, directory, tag, expertIdFilter, conversationTypes, skillCategories, refetch]);

  return { ...state, refetch };
}
