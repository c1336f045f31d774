/*
 * Shows a horizontal strip of tiles, each of which runs its own onPress when tapped. The list
 * passes its items straight through as tile props, so the caller decides the picture, the colour,
 * the disabled state and the action of each one. Nothing is stored here.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { itemMinWidth } from '@/common/helpers';
import { HorizontalScroller } from '@/common/lists';
import { shadow } from '@/common/theme';
import type { Coding } from '../model/types';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type ItemProps = {
  code: Coding;
  /**
   * Without an image the tile keeps its tinted area at the same height, so tiles with and without
   * a picture line up.
   */
  image?: ImageSourcePropType;
  /**
   * Must be a six-digit hex colour, because the tile appends two alpha digits to it. For example,
   * #336699 becomes #3366991F, which is about 12% opaque (31 of 255).
   */
  color: string;
  disabled: boolean;
  onPress: () => void;
};

function QuickAddItem({ code, image, color, disabled, onPress }: ItemProps) {
  const styles = useStyleOverrides(defaultStyles);
  // A coding may lack a display text. The name goes into the spoken label, the test ID and the
  // title, and the title is hidden from screen readers because the label already says it.
  const name = code.display ?? '';
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('quick-add-tracker-value', {
        defaultValue: 'Add {{type}}',
        type: name,
      })}
      disabled={disabled}
      style={[{ minWidth: itemMinWidth }, styles.quickAddItem, disabled && styles.quickAddItemDisabled]}
      onPress={onPress}
    >
      <View style={[styles.quickAddImage, { backgroundColor: `${color}1F` }]} testID={`tile-graphic-${name}`}>
        {image && <Image source={image} style={styles.quickAddPicture} resizeMode="cover" />}
      </View>
      <Text variant="semibold" style={styles.quickAddTitle} numberOfLines={1} aria-hidden>
        {t('quick-add-label', { defaultValue: '+ {{title}}', title: name })}
      </Text>
    </Touchable>
  );
}

/** The tiles that add a value with one tap. */
export function QuickAddList({ items }: { items: ItemProps[] }) {
  // A single tile has nothing to scroll to, so scrolling is switched on from two tiles.
  const styles = useStyleOverrides(defaultStyles);
  return (
    <HorizontalScroller scrollEnabled={items.length > 1} contentContainerStyle={styles.quickAddList}>
      {items.map((item) => (
        <QuickAddItem key={`${item.code.system} ${item.code.code}`} {...item} />
      ))}
    </HorizontalScroller>
  );
}

/**
 * The minimum width of 100% lets a few tiles be centred in the strip, while more tiles can still
 * make the content wider and scroll.
 */
const defaultStyles = {
  quickAddList: { minWidth: '100%', justifyContent: 'center', gap: 12, padding: 16 },
  quickAddItem: {
    borderRadius: 10,
    backgroundColor: colors.white,
    ...shadow(2, colors.shadow, 2, 8),
  },
  quickAddItemDisabled: { opacity: 0.3 },
  quickAddImage: {
    height: 80,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  quickAddPicture: { width: '100%', height: 80 },
  quickAddTitle: { paddingVertical: 12, paddingHorizontal: 10, fontSize: 15, color: colors.text, textAlign: 'center' },
} as const;
