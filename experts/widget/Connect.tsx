import { useState } from 'react';
import { AnalyticsWrapper, type OnAnalyticsEvent } from './analytics';
import { type KeyProps, StatefulConnect, type WidgetHostProps } from './StatefulConnect';

export type ConnectProps = KeyProps & WidgetHostProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/**
 * The expert widget. When the host changes what it should load, it starts anew, but not while the booking dialog is
 * open.
 */
export function Connect({ onAnalyticsEvent, ...props }: ConnectProps) {
  const [frozen, setFrozen] = useState<KeyProps>();
  const { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon } = props;
  const current = { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon };
  const keyProps = frozen ?? current;
  return (
    <AnalyticsWrapper onAnalyticsEvent={onAnalyticsEvent}>
      <StatefulConnect
        key={JSON.stringify(keyProps)}
        {...props}
        {...keyProps}
        onDialogStateChange={(isOpen) => setFrozen(isOpen ? current : undefined)}
      />
    </AnalyticsWrapper>
  );
}
