import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  CircleDetailsCurrTabProvider,
  CircleDetailsMyTabProvider,
  CircleDetailTabs,
  type CircleTabProps,
} from '@/circles';
import { isKeyboardFocus } from '@/platform/views/keyboardFocus';
import { clipped, inert } from '@/platform/views/offScreen';
import { CircleTabBar } from './CircleTabBar';
import { useCollapsingHeader } from './useCollapsingHeader';
import { useTabSwipe } from './useTabSwipe';

type Props = {
  tabs: readonly CircleDetailTabs[];
  /** If it isn't among `tabs` yet, the first tab is shown until it is. */
  initialTab?: CircleDetailTabs;
  header: ReactNode;
  headerHeight: number;
  /** Not called for a tab that has never been in view. */
  renderTab: (tab: CircleDetailTabs, props: CircleTabProps) => ReactNode;
};

/** Swipeable lists under a header that scrolls away and a tab bar that stays. Scrolling causes no re-render. */
export function CollapsingTabs({ tabs, initialTab, header, headerHeight, renderTab }: Props) {
  const [chosen, setChosen] = useState(initialTab);
  const selected = tabs.find((tab) => tab === chosen) ?? tabs[0] ?? CircleDetailTabs.Discussions;
  const { scrollY, hasMomentum, alignTabs, expand, tabProps } = useCollapsingHeader(tabs, selected, headerHeight);

  function select(tab?: CircleDetailTabs) {
    alignTabs();
    setChosen(tab);
  }

  const window = useWindowDimensions();
  const [viewportHeight, setViewportHeight] = useState(window.height);
  const swipe = useTabSwipe({
    index: tabs.indexOf(selected),
    count: tabs.length,
    width: window.width,
    onStart: alignTabs,
    onChange: (index) => select(tabs[index]),
  });

  const [mounted, setMounted] = useState([selected]);
  const appearing = tabs.filter((tab, index) => tab === selected || index === swipe.approaching);
  if (appearing.some((tab) => !mounted.includes(tab))) setMounted([...mounted, ...appearing]);

  const translateY = scrollY.interpolate({
    inputRange: [0, headerHeight],
    outputRange: [0, -headerHeight],
    extrapolateRight: 'clamp',
  });

  return (
    <CircleDetailsCurrTabProvider currTabIndex={selected}>
      <View
        style={styles.frame}
        // On web, a screen that another one covers has no height.
        onLayout={({ nativeEvent }) => setViewportHeight(nativeEvent.layout.height || viewportHeight)}
      >
        <Animated.View style={[styles.top, { transform: [{ translateY }] }]}>
          <View style={styles.header} onFocus={() => isKeyboardFocus() && expand()}>
            {header}
          </View>
          <CircleTabBar
            tabs={tabs}
            selected={selected}
            indicatorX={swipe.translation(window.width / tabs.length)}
            onPress={(tab) => hasMomentum.current || select(tab)}
          />
        </Animated.View>
        <Animated.View
          {...swipe.handlers}
          style={[
            styles.pages,
            { width: `${100 * tabs.length}%`, transform: [{ translateX: swipe.translation(-window.width) }] },
          ]}
        >
          {tabs.map((tab) => (
            <View
              key={tab}
              {...inert(tab !== selected)}
              // During a swipe, the rows must not react to the mouse: releasing its button over a row would click it.
              style={[styles.page, swipe.approaching !== undefined && styles.untouchable]}
            >
              <CircleDetailsMyTabProvider myTabIndex={tab}>
                {mounted.includes(tab) && renderTab(tab, { ...tabProps(tab), viewportHeight })}
              </CircleDetailsMyTabProvider>
            </View>
          ))}
        </Animated.View>
      </View>
    </CircleDetailsCurrTabProvider>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, ...clipped },
  top: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, pointerEvents: 'box-none' },
  header: { pointerEvents: 'box-none' },
  pages: { flex: 1, flexDirection: 'row' },
  page: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});
