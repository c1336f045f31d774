/*
 * Lays out its children as white, shadowed tiles in a row that scrolls sideways. Each child gets a
 * wrapper that carries the minimum width, margins and shadow.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { itemMinWidth } from '@/common/helpers';
import { HorizontalScroller } from '@/common/lists';
import { AppColors, shadow, ZQSpacing } from '@/common/theme';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export function HorizontalTileList({ children, style }: Props) {
  // `toArray` drops null and boolean children, so a tile left out by a condition gets no empty
  // wrapper, and `tiles.length - 1` is the index of the last real tile.
  const tiles = Children.toArray(children);
  return (
    <HorizontalScroller contentContainerStyle={[styles.list, style]}>
      {Children.map(tiles, (tile, index) => (
        <View style={[styles.tile, index > 0 && index === tiles.length - 1 && styles.last]}>{tile}</View>
      ))}
    </HorizontalScroller>
  );
}

/**
 * Each tile has this margin on both sides, so two neighbours are `ZQSpacing.m` apart.
 */
const gap = ZQSpacing.m / 2;

const styles = StyleSheet.create({
  // Room for the shadows.
  list: { paddingVertical: ZQSpacing.s },
  tile: {
    minWidth: itemMinWidth,
    marginHorizontal: gap,
    borderRadius: 5,
    backgroundColor: AppColors.white,
    ...shadow(2, AppColors.boxShadow, 1, 4),
  },
  last: { marginEnd: 0 },
});
