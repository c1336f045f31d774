import { type ComponentProps, useCallback } from 'react';
import { Animated, type FlatList, ScrollView, type ScrollViewProps, useWindowDimensions } from 'react-native';
import { PagedList } from '@/common/lists';
import { onNativeDriver } from '@/platform/views/animation';
import { TAB_BAR_HEIGHT } from './circleDetailTabs';

/** What a circle's screen gives each of its tabs, to keep the collapsing header and all the lists aligned. */
export type CircleTabProps = {
  /** Follows the list's vertical offset. */
  scrollY?: Animated.Value;
  onScroll?: ScrollViewProps['onScroll'];
  onMomentumScrollBegin?: () => void;
  onScrollEndDrag?: () => void;
  onMomentumScrollEnd?: () => void;
  onGetRef?: (list: Pick<FlatList, 'scrollToOffset'> | null) => void;
  /** Leave it out for a list that isn't under the collapsing header. */
  headerHeight?: number;
  /** The height of the list's frame. The window's by default. */
  viewportHeight?: number;
};

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

/** The props that make a `VerticalList` a tab of a circle's screen. */
export function useTabScrolling({ scrollY, onGetRef, headerHeight, ...tab }: CircleTabProps) {
  const { height } = useWindowDimensions();
  // Animate the scroll view instead of the list, because an animated list component would lose the type of its items.
  const renderScrollComponent = useCallback(
    (props: ScrollViewProps) => {
      const onScroll =
        scrollY &&
        Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          ...onNativeDriver,
          listener: props.onScroll,
        });
      return <AnimatedScrollView {...props} onScroll={onScroll ?? props.onScroll} />;
    },
    [scrollY],
  );
  const top = headerHeight === undefined ? undefined : headerHeight + TAB_BAR_HEIGHT;
  return {
    ref: onGetRef,
    renderScrollComponent,
    scrollEventThrottle: 1,
    onScroll: tab.onScroll,
    onMomentumScrollBegin: tab.onMomentumScrollBegin,
    onScrollEndDrag: tab.onScrollEndDrag,
    onMomentumScrollEnd: tab.onMomentumScrollEnd,
    progressViewOffset: top,
    // Even an empty list must scroll far enough to collapse the header.
    contentContainerStyle:
      headerHeight === undefined
        ? undefined
        : { paddingTop: top, minHeight: (tab.viewportHeight ?? height) + headerHeight },
  };
}

/** A `PagedList` under the collapsing header of a circle's screen. */
export function CircleTabList<Item>({
  tab,
  ...props
}: { tab: CircleTabProps } & ComponentProps<typeof PagedList<Item>>) {
  const scrolling = useTabScrolling(tab);
  // Centres the failure in the part of the list that is visible below the expanded header.
  const failed = props.list.kind === 'failed' && { paddingBottom: tab.headerHeight };
  return (
    <PagedList
      {...scrolling}
      {...props}
      contentContainerStyle={[scrolling.contentContainerStyle, props.contentContainerStyle, failed]}
    />
  );
}
