import { createContext, useContext, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { AnalyticsWrapper, type OnAnalyticsEvent } from './analytics';
import { type KeyProps, StatefulConnect, type WidgetHostProps } from './StatefulConnect';

export type ConnectProps = KeyProps & WidgetHostProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/** Called when a widget inside this one opens or closes its dialog: starting this one anew would unmount that dialog. */
const OuterWidget = createContext((_isDialogOpen: boolean) => {});

/**
 * The expert widget. When the host changes what it should load, it starts anew, but not while the booking dialog is
 * open.
 */
export function Connect({ onAnalyticsEvent, ...props }: ConnectProps) {
  const [frozen, setFrozen] = useState<KeyProps>();
  const { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon } = props;
  const current = { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon };
  const keyProps = frozen ?? current;
  const tellOuterWidget = useContext(OuterWidget);
  const onDialogStateChange = useStableCallback((isOpen: boolean) => {
    setFrozen(isOpen ? keyProps : undefined);
    tellOuterWidget(isOpen);
  });
  return (
    <AnalyticsWrapper onAnalyticsEvent={onAnalyticsEvent}>
      <OuterWidget value={onDialogStateChange}>
        <StatefulConnect
          key={JSON.stringify(keyProps)}
          {...props}
          {...keyProps}
          onDialogStateChange={onDialogStateChange}
        />
      </OuterWidget>
    </AnalyticsWrapper>
  );
}
