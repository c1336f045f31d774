import { useState } from 'react';
import { AnalyticsWrapper, type OnAnalyticsEvent } from '../../../widget/analytics';
import type { SessionSearch } from './initializeGroupSessionList';
import { type GroupSessionListProps, StatefulGroupSessionList } from './StatefulGroupSessionList';

type Props = GroupSessionListProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/**
 * A list of an account's group sessions, which the user can book. A change of the search props remounts the list, but
 * not before the booking dialog has closed.
 */
export function GroupSessionListWrapper({ onAnalyticsEvent, ...props }: Props) {
  const [frozen, setFrozen] = useState<SessionSearch>();
  const { account, tags, directory, expert, coupon, startDate, endDate } = props;
  const current = { account, tags, directory, expert, coupon, startDate, endDate };
  const search = frozen ?? current;
  return (
    <AnalyticsWrapper onAnalyticsEvent={onAnalyticsEvent}>
      <StatefulGroupSessionList
        key={JSON.stringify(search)}
        {...props}
        {...search}
        onDialogStateChange={(isOpen) => {
          setFrozen(isOpen ? current : undefined);
          props.onDialogStateChange?.(isOpen);
        }}
      />
    </AnalyticsWrapper>
  );
}
