import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme/socialTokens';
import type { PictureSource } from '@/platform/media/picture';
import { FadingPicture, type FadingPictureProps } from './FadingPicture';

export interface LoadingImageProps extends Omit<FadingPictureProps, 'source'> {
  source?: PictureSource;
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function LoadingImage({ source, loading, containerStyle, ...props }: LoadingImageProps) {
  if (loading || !source) return <View testID="loading-image-place-holder" style={[styles.placeholder, props.style]} />;
  return (
    <View testID="loading-image-image" style={[styles.container, containerStyle]}>
      <FadingPicture {...props} key={source.uri} source={source} placeholder={colors.highlight} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  placeholder: { backgroundColor: colors.highlight },
});
