import { useState } from 'react';
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '@/common/theme';
import { restApiClient } from '@/core/rest';
import { type Bitmap, isBitmap } from '@/platform/media/bitmap';
import { Picture, type PictureProps, type PictureSource } from '@/platform/media/picture';

interface Props extends Omit<PictureProps, 'source' | 'onLoad' | 'style'> {
  source?: PictureSource | Bitmap;
  loading?: boolean;
  /** Sends the headers of the signed-in user, to the API's own host only. */
  includeAuth?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
}

/** An image that fades in over a plain placeholder. The placeholder stays if the image fails to load. */
export function LoadingImage({ source = {}, loading, includeAuth = false, containerStyle, style, ...props }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  const picture =
    includeAuth && !isBitmap(source) ? { ...source, headers: restApiClient.getComponentHeaders(source.uri) } : source;
  return (
    <View style={[styles.box, containerStyle]}>
      {!loading && (
        <Animated.View style={[styles.fill, { opacity }]}>
          <Picture
            {...props}
            source={picture}
            onLoad={() => Animated.timing(opacity, { toValue: 1, useNativeDriver: false }).start()}
            style={[styles.fill, style]}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: AppColors.highlight, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
