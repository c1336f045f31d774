import { useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent } from 'react-native';
import type { CircleDetailTabs, CircleTabProps } from '@/circles';
import { useStableCallback } from '@/common/helpers';

type List = Pick<FlatList, 'scrollToOffset'>;

/** Tracks the scroll position of one tab, even before its list has mounted. */
function createScroller(headerHeight: number) {
  let offset = 0;
  let list: List | null = null;
  /** How much of the header this tab hides. */
  const collapse = () => Math.min(offset, headerHeight);
  function scrollTo(target: number) {
    offset = target;
    list?.scrollToOffset({ offset, animated: false });
  }
  return {
    collapse,
    scrollTo,
    onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
      offset = nativeEvent.contentOffset.y;
    },
    onGetRef(mounted: List | null) {
      list = mounted;
      if (list && offset > 0) scrollTo(collapse());
    },
  };
}

/** Couples the lists of all tabs to one collapsing header, so that the header stays in place when the tab changes. */
export function useCollapsingHeader(
  tabs: readonly CircleDetailTabs[],
  selected: CircleDetailTabs,
  headerHeight: number,
) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const [scrollers] = useState(() => new Map<CircleDetailTabs, ReturnType<typeof createScroller>>());
  function scrollerOf(tab: CircleDetailTabs) {
    const scroller = scrollers.get(tab) ?? createScroller(headerHeight);
    scrollers.set(tab, scroller);
    return scroller;
  }

  const alignTabs = useStableCallback(() => {
    const collapse = scrollerOf(selected).collapse();
    if (collapse < 0) return;
    for (const scroller of tabs.map(scrollerOf)) if (scroller.collapse() !== collapse) scroller.scrollTo(collapse);
  });

  const hasMomentum = useRef(false);
  const onMomentumScrollBegin = useStableCallback(() => {
    hasMomentum.current = true;
  });
  const onScrollEnd = useStableCallback(() => {
    hasMomentum.current = false;
    alignTabs();
  });

  return {
    scrollY,
    hasMomentum,
    /**
     * Scrolls the lists of the other tabs to where the header is now. Also call it before a tab comes into view,
     * because browsers don't report the end of a drag or of momentum scrolling.
     */
    alignTabs,
    expand: () => scrollerOf(selected).scrollTo(0),
    tabProps: (tab: CircleDetailTabs): CircleTabProps => ({
      // Aligning a list in the background fires scroll events too, which must not move the header.
      scrollY: tab === selected ? scrollY : undefined,
      onScroll: scrollerOf(tab).onScroll,
      onGetRef: scrollerOf(tab).onGetRef,
      onMomentumScrollBegin,
      onScrollEndDrag: onScrollEnd,
      onMomentumScrollEnd: onScrollEnd,
      headerHeight,
    }),
  };
}
