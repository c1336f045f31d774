/*
 * Draws a round picture for an entry, with a fallback for entries that have none. The outer
 * component sets the circle, its background and the dimming, and Content picks what goes inside.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconType, TypedIcon } from '@/common/icons';
import { LoadingFastImage, Spinner } from '@/common/loading';
import { AppColors, shadow, useCurrentTheme, ZQSpacing } from '@/common/theme';
import type { Bitmap } from '@/platform/media/bitmap';

type Props = {
  size?: number;
  imageUrl?: string;
  imageId?: Bitmap;
  /** Leaves a margin around the image. */
  mediumImage?: boolean;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function PillarItemImage({ size = ZQSpacing.xxl, style, disabled, ...content }: Props) {
  // Without an imageId the circle takes the theme's primary colour, against which the white pencil
  // and white spinner stand out. With one, it is white.
  const { primaryColor } = useCurrentTheme();
  const backgroundColor = content.imageId === undefined ? primaryColor : AppColors.white;
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  // Subtracting 2 leaves room for the border of 1 on both sides. At a size of 40 the content is 38
  // wide, or 28 with the medium margin.
  return (
    <View style={[styles.circle, circle, disabled && styles.disabled, style]}>
      <Content {...content} size={content.mediumImage ? size * 0.7 : size - 2} />
    </View>
  );
}

/**
 * The order of the checks is the priority: the spinner hides any picture, a URL wins over a
 * bundled image, and the pencil remains when there is neither.
 */
function Content({ size, imageUrl, imageId, loading }: Props & { size: number }) {
  const shape = { width: size, height: size, borderRadius: size / 2 };
  if (loading) return <Spinner size="small" color={imageId === undefined ? AppColors.white : undefined} />;
  if (imageUrl)
    return <LoadingFastImage testID="image-url" options={{ uri: imageUrl }} resizeMode="cover" style={shape} />;
  if (imageId !== undefined) return <Image testID="image-id" source={imageId} resizeMode="cover" style={shape} />;
  return <TypedIcon type={IconType.pencil} medium tintColor={AppColors.white} />;
}

const styles = StyleSheet.create({
  circle: {
    ...shadow(2, AppColors.boxShadow, 1, 3),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.backgroundLightGray,
  },
  disabled: { opacity: 0.3 },
});
