import { type ComponentType, useState } from 'react';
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

/** Of a burst of taps, only the first acts. */
export function DebouncedTouchable<Props extends Pressable>(Component: ComponentType<Props>) {
  function Debounced({ shouldDebounce = true, debounceTime = 750, ...props }: Props & DebouncedProps) {
    const act = useStableCallback(props.onPress ?? undefined);
    const [actOnce] = useState(() => leadingDebounce(act, debounceTime));
    function press(event: GestureResponderEvent) {
      if (props.title !== undefined) errorClient.leaveBreadcrumb('tap', { title: props.title });
      if (shouldDebounce) actOnce(event);
      else act(event);
    }
    // The compiler can't tell that the rest of unknown properties is whole.
    return <Component {...(props as unknown as Props)} onPress={press} />;
  }
  Debounced.displayName = `Debounced(${Component.displayName ?? Component.name})`;
  return Debounced;
}

export const TouchableOpacityDebounced = DebouncedTouchable(Touchable);
