import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { AnalyticsWrapper, type OnAnalyticsEvent } from './analytics';
import { type KeyProps, StatefulConnect, type WidgetHostProps } from './StatefulConnect';

export type ConnectProps = KeyProps & WidgetHostProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/**
 * A widget can contain another one. While the inner dialog is open the outer widget must not remount, or it would
 * unmount that dialog. So the inner widget calls this when its dialog opens or closes.
 */
const OuterWidget = createContext((_isDialogOpen: boolean) => {});

/**
 * The expert widget. A change of the props that decide what it loads remounts it, but not before the booking dialog has
 * closed.
 */
export function Connect({ onAnalyticsEvent, ...props }: ConnectProps) {
  const [frozen, setFrozen] = useState<KeyProps>();
  const { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon } = props;
  const current = { account, conversationTypes, expertIdFilter, groupSessionIdFilter, directory, tag, coupon };
  const keyProps = frozen ?? current;
  const notifyOuterWidget = useContext(OuterWidget);
  const isDialogOpen = useRef(false);
  const onDialogStateChange = useStableCallback((isOpen: boolean) => {
    isDialogOpen.current = isOpen;
    setFrozen(isOpen ? keyProps : undefined);
    notifyOuterWidget(isOpen);
  });
  useEffect(
    () => () => {
      if (isDialogOpen.current) notifyOuterWidget(false);
    },
    [notifyOuterWidget],
  );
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
