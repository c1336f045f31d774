import { createContext, useContext, useEffect, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { AnalyticsWrapper, type OnAnalyticsEvent } from './analytics';
import { type KeyProps, StatefulConnect, type WidgetHostProps } from './StatefulConnect';

export type ConnectProps = KeyProps & WidgetHostProps & { onAnalyticsEvent?: OnAnalyticsEvent };

/**
 * A widget can contain another one. While the inner dialog is open the outer widget must not remount, or it would
 * unmount that dialog. So the inner widget calls this when its dialog opens, and when it closes or unmounts.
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
  const isDialogOpen = frozen !== undefined;
  useEffect(() => {
    if (!isDialogOpen) return undefined;
    notifyOuterWidget(true);
    return () => notifyOuterWidget(false);
  }, [isDialogOpen, notifyOuterWidget]);
  const onDialogStateChange = useStableCallback((isOpen: boolean) => setFrozen(isOpen ? keyProps : undefined));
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
