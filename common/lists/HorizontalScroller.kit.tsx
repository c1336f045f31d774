/*
 * Fills a `HorizontalScroller` with a few and with many pressable pills, and a `HorizontalList`
 * with 200 of them. The changing label shows whether a touch counted as a press or as a scroll.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/common/buttons';
import { AppColors, textStyles } from '@/common/theme';
import { HorizontalList } from '@/platform/views/horizontalList';
import { HorizontalScroller } from '@/platform/views/horizontalScroll';

function Pill({ number }: { number: number }) {
  // Each pill holds its own state, so one that is unmounted and mounted again starts as not
  // pressed.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Touchable accessibilityRole="button" style={styles.pill} onPress={() => setIsPressed(!isPressed)}>
      <Text style={textStyles.regular}>{isPressed ? 'Pressed' : `Item ${number}`}</Text>
    </Touchable>
  );
}

/**
 * Counts from 1, so a length of 3 gives 1, 2, 3. The numbers are unique, so `Row` can use them as
 * keys.
 */
const numbers = (length: number) => Array.from({ length }, (_, index) => index + 1);

const Row = ({ length }: { length: number }) => (
  <HorizontalScroller>
    {numbers(length).map((number) => (
      <Pill key={number} number={number} />
    ))}
  </HorizontalScroller>
);

/**
 * A pill takes up 108 with its margin, so 2 need 216 and 12 need 1296. The radius is half the
 * height, for round ends.
 */
const styles = StyleSheet.create({
  pill: {
    width: 100,
    height: 44,
    marginEnd: 8,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.ovraGray,
  },
});

export default {
  'children that fit': <Row length={2} />,
  'more children than fit': <Row length={12} />,
  'a long list': <HorizontalList data={numbers(200)} renderItem={({ item }) => <Pill number={item} />} />,
};
