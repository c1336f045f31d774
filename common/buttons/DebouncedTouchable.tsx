import { type ComponentType, type ReactNode, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { leadingDebounce } from '@/common/helpers/bursts';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { errorClient } from '@/core/monitoring';
import { Touchable } from './Touchable';

type Pressable = {
  onPress?: ((event: GestureResponderEvent) => void) | null;
};

export type DebouncedProps = {
  /** Taps on a control with a title leave a breadcrumb. */
  title?: string;
  shouldDebounce?: boolean;
  /** In milliseconds; the value at the first drawing stays. */
  debounceTime?: number;
};

interface DebouncedPressProps extends Pressable, DebouncedProps {
  children: (press: (event: GestureResponderEvent) => void) => ReactNode;
}

function DebouncedPress({ onPress, title, shouldDebounce = true, debounceTime = 750, children }: DebouncedPressProps) {
  const press = useStableCallback(onPress ?? undefined);
  const [pressOnce] = useState(() => leadingDebounce(press, debounceTime));
  return children((event) => {
    if (title !== undefined) errorClient.leaveBreadcrumb('tap', { title });
    if (shouldDebounce) pressOnce(event);
    else press(event);
  });
}

/** Of a burst of taps, only the first acts. */
export const DebouncedTouchable = <Props extends Pressable>(Component: ComponentType<Props>) =>
  Object.assign(
    ({ shouldDebounce, debounceTime, ...props }: Props & DebouncedProps) => (
      <DebouncedPress
        onPress={props.onPress}
        title={props.title}
        shouldDebounce={shouldDebounce}
        debounceTime={debounceTime}
      >
        {(press) => <Component {...(props as unknown as Props)} onPress={press} />}
      </DebouncedPress>
    ),
    { displayName: `Debounced(${Component.displayName ?? Component.name})` },
  );

export const TouchableOpacityDebounced = DebouncedTouchable(Touchable);
