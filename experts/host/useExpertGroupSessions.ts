import { useState } from 'react';
import { useGroupSessions } from '../widget/api';

type Options = { expertId: string; account: string; enabled: boolean };

/** An expert's sessions from now on. One that starts while the caller is mounted stays in the list. */
export function useExpertGroupSessions({ expertId, account, enabled }: Options) {
  const [startDate] = useState(() => new Date().toISOString());
  return useGroupSessions(
    ['expert-group-sessions', expertId, account],
    { account, includeSeries: true, startDate, first: 100, expert: expertId },
    { enabled },
  );
}
