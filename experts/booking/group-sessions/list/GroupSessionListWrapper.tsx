import { useState } from 'react';
import { AnalyticsWrapper, type OnAnalyticsEvent } from '../../../widget/analytics';
import type { SessionSearch } from './initializeGroupSessionList';
import { type GroupSessionListProps, StatefulGroupSessionList } from './StatefulGroupSessionList';

type Props = GroupSessionListProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/**
 * The group sessions of an account, which the user can book. When the host changes what the list should hold, it starts
 * anew, but not while the booking dialog is open.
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
