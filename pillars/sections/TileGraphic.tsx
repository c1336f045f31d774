/*
 * Draws a pressable tile with a picture above a centred title, faded when disabled.
 */
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { AppColors, B2, ZQSpacing } from '@/common/theme';

type Props = {
  /** Without it the tile keeps an empty space. */
  imageUrl?: ImageSourcePropType;
  title: string;
  onPress: () => void;
  accessibilityLabel?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The test ID contains the title as shown, so it changes with the language if the caller passes a
 * translated text: "+ Yoga" gives "tile-graphic-+ Yoga". `style` comes last and can override even
 * the fading.
 */
export const TileGraphic = ({
  imageUrl,
  title,
  onPress,
  accessibilityLabel = title,
  disabled = false,
  style,
}: Props) => (
  <Touchable
    testID={`tile-graphic-${title}`}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    onPress={onPress}
    style={[styles.tile, disabled && styles.disabled, style]}
  >
    <Image source={imageUrl} resizeMode="cover" style={styles.image} />
    <B2 style={styles.title}>{title}</B2>
  </Touchable>
);

/**
 * `overflow` clips the picture to the rounded corners. The fixed height and the grey background
 * keep the tile's shape while there is no picture.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 5, overflow: 'hidden' },
  disabled: { opacity: 0.3 },
  image: { width: '100%', height: 80, backgroundColor: AppColors.tableCellGrey },
  title: { padding: ZQSpacing.s, textAlign: 'center' },
});
