/*
 * Renders a tile of the home screen, styled by the brand from the app configuration. The shared
 * styles come first in each style list and the brand's after them, so a brand can override single
 * properties. `HomeTileCard` builds the card and wraps it in a touchable if there is an action,
 * while `Arrow` reads the brand itself and decides whether and how to draw the arrow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BrandColors } from '@/common/brand/BrandColors';
import { BrandDrawing, BrandIconView } from '@/common/brand/BrandIconView';
import type { Brand } from '@/common/brand/brandTypes';
import { useAppConfig } from '@/common/contexts/appConfig';
import { LinearGradient } from '@/platform/views/gradient';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { Touchable } from '@/platform/views/touchable';
import { homeTileStyles } from './homeTileStyles';

type Props = {
  Icon?: Brand['icons'][string];
  title: string;
  onPress?: () => void;
  /** Rendered on top of a pressable card, for example a badge. */
  children?: ReactNode;
};

export function HomeTileCard({ Icon, title, onPress, children }: Props) {
  const { styles: brand, theme } = useAppConfig().brand;
  // Each colour falls back by itself, so a brand with just a `start` gets a gradient that fades to
  // transparent.
  const { start = 'transparent', end = 'transparent' } = theme.tiles?.gradient ?? {};
  const card = (
    <View style={[homeTileStyles.container, brand.tiles?.container]}>
      <LinearGradient colors={[start, end]} style={[homeTileStyles.gradient, brand.tiles?.gradient]}>
        <View style={[styles.row, brand.tiles?.contentsWrapper]}>
          <View style={[styles.row, styles.contents, brand.tiles?.contents]}>
            {Icon && (
              <View style={[homeTileStyles.icon, brand.tiles?.icon]}>
                <BrandDrawing icon={Icon} width={30} />
              </View>
            )}
            <Text numberOfLines={2} style={[homeTileStyles.description, styles.title, brand.tiles?.titleText]}>
              {title}
            </Text>
          </View>
          <Arrow />
        </View>
      </LinearGradient>
    </View>
  );
  // Without an action the children are dropped too, so a badge needs `onPress` to appear.
  if (!onPress) return card;
  return (
    <Touchable accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
      {card}
      {children}
    </Touchable>
  );
}

function Arrow() {
  const { icons, styles: brand, theme } = useAppConfig().brand;
  // A brand without this icon has tiles without an arrow.
  if (!icons['tile-select-arrow']) return null;
  // The arrow is flipped in right-to-left layouts. A `transform` in the brand's `arrowIconView`
  // would replace the flip, because later styles win and transforms aren't merged.
  const arrow = (
    <View style={[isRightToLeft() && styles.mirrored, brand.tiles?.arrowIconView]}>
      <BrandIconView name="tile-select-arrow" color={brand.tiles?.arrowIcon?.color?.toString()} />
    </View>
  );
  const style = brand.tiles?.arrowGradient;
  // The arrow gets a gradient of its own, in the tile's colours, if the brand has a style for it.
  if (!style) return arrow;
  const { start = 'transparent', end = 'transparent' } = theme.tiles?.gradient ?? {};
  return (
    <LinearGradient colors={[start, end]} style={style}>
      {arrow}
    </LinearGradient>
  );
}

/**
 * `contents` takes the free width, which pushes the arrow to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  contents: { flex: 1, gap: 16 },
  title: { fontSize: 18, color: BrandColors.text.dark },
});
