import { ScrollView } from 'react-native';
import type { HorizontalScrollerProps } from './horizontalScroll';
import { addMouseScrolling } from './mouseScrolling';

export function HorizontalScroller(props: HorizontalScrollerProps) {
  return (
    // The wrapper has no box of its own. It gives access to the DOM node and leaves the ScrollView's ref to the caller.
    <div ref={props.scrollEnabled === false ? undefined : attach} style={wrapper}>
      <ScrollView showsHorizontalScrollIndicator={false} {...props} horizontal />
    </div>
  );
}

const wrapper = { display: 'contents', userSelect: 'none' } as const;

function attach(element: HTMLDivElement | null) {
  const row = element?.firstElementChild;
  return row instanceof HTMLElement ? addMouseScrolling(row) : undefined;
}
