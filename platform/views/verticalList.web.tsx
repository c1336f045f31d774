import { cloneElement } from 'react';
import { FlatList, ScrollView, type ScrollViewProps } from 'react-native';
import type { VerticalListProps } from './verticalList';

/**
 * react-native-web sends a last scroll event after 100 ms. If the screen is covered by then, its offset reads 0, and the
 * browser restores the real one without an event. The list would come back blank, with only its first rows mounted.
 */
export function VerticalList<Item>({ renderScrollComponent = renderScrollView, ...props }: VerticalListProps<Item>) {
  function renderScroller(scrollProps: ScrollViewProps) {
    const scroller = renderScrollComponent(scrollProps);
    return cloneElement(scroller, {
      onScroll(event) {
        if (event.nativeEvent.layoutMeasurement.height > 0) scroller.props.onScroll?.(event);
      },
    });
  }
  return <FlatList {...props} renderScrollComponent={renderScroller} />;
}

const renderScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;
