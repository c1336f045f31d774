/*
 * Draws one circle of a dashboard row as a card, with its image above its name and membership. The
 * whole card is wrapped in the component that handles navigation. A placeholder with the same
 * outer style stands in while the row loads.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontSizes, Margin } from '@/common/theme';
import type { CircleHorizontalListItem_CircleFragment } from '../queries/circlesDashboard.generated';
import { CircularCircleImage, CircularImageLocation } from '../row/CircularCircleImage';
import { LoadingLines, Membership, Name } from '../row/circleTexts';
import { NavigableCircle } from '../row/NavigableCircle';

/**
 * Used for the image, the card's width and the name's maximum width, so a long name can't widen
 * the card.
 */
const size = 128;

type Props = { circle: CircleHorizontalListItem_CircleFragment; recommended?: boolean };

const Item = ({ circle, recommended }: Props) => (
  <NavigableCircle circle={circle} recommended={recommended} underlayColor="transparent">
    <View style={styles.item}>
      <CircularCircleImage circle={circle} size={size} location={CircularImageLocation.CircleDashboard} />
      <View style={styles.texts}>
        <Name circle={circle} style={styles.name} />
        <Membership circle={circle} />
      </View>
    </View>
  </NavigableCircle>
);

const Loading = () => (
  <View testID="loading-circle" style={styles.item}>
    <CircularCircleImage.Loading size={size} />
    <View style={styles.texts}>
      <LoadingLines widths={['85%', '55%']} />
    </View>
  </View>
);

/**
 * `memo` skips a render while `circle` and `recommended` are the same by reference. The
 * placeholder is attached to the memoized component, so importing the card is enough for both.
 */
export const CircleHorizontalListItem = Object.assign(memo(Item), { Loading });

const styles = StyleSheet.create({
  item: { width: size, gap: Margin.half, marginHorizontal: Margin.half, marginVertical: Margin.small },
  texts: { alignItems: 'center', gap: Margin.xsmall },
  name: { maxWidth: size, fontSize: fontSizes.regular, lineHeight: 18, textAlign: 'center' },
});
