import { type ComponentType, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { leadingDebounce, tapPause } from '@/common/helpers/debounce';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { errorClient } from '@/core/monitoring';
import { Touchable } from '@/platform/views/touchable';

type Pressable = {
  onPress?: ((event: GestureResponderEvent) => void) | null;
};

export type DebouncedProps = {
  /** If set, each tap leaves a breadcrumb for error reports. */
  title?: string;
  shouldDebounce?: boolean;
  /** In milliseconds. Changes after the first render are ignored. */
  debounceTime?: number;
};

/** Calls `onPress` only for the first of several quick taps. */
export function DebouncedTouchable<Props extends Pressable>(Component: ComponentType<Props>) {
  function Debounced({ shouldDebounce = true, debounceTime = tapPause, ...props }: Props & DebouncedProps) {
    const act = useStableCallback(props.onPress ?? undefined);
    const [actOnce] = useState(() => leadingDebounce(act, debounceTime));
    function press(event: GestureResponderEvent) {
      if (props.title !== undefined) errorClient.leaveBreadcrumb('tap', { title: props.title });
      if (shouldDebounce) actOnce(event);
      else act(event);
    }
    // TypeScript can't infer that the rest of a generic props object is still `Props`.
    return <Component {...(props as unknown as Props)} onPress={props.onPress ? press : undefined} />;
  }
  Debounced.displayName = `Debounced(${Component.displayName ?? Component.name})`;
  return Debounced;
}

export const TouchableOpacityDebounced = DebouncedTouchable(Touchable);
