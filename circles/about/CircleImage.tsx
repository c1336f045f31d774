import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoadingImage } from '@/common/loading';
import type { Bitmap } from '@/platform/media/bitmap';

type Props = {
  circle?: { image?: string | null } | null;
  /** Shown if the circle has no picture: another one, or a built-in background. */
  circleImageUri?: { uri: string } | Bitmap;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** Fills its container. */
export const CircleImage = ({ circle, circleImageUri, style, imageStyle }: Props) => (
  <LoadingImage
    testID="circle-image"
    includeAuth
    source={circle?.image ? { uri: circle.image } : circleImageUri}
    containerStyle={[StyleSheet.absoluteFill, style]}
    style={imageStyle}
  />
);
