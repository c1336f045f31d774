/*
 * Lays a picture over its whole frame and covers it with a placeholder between the start and the
 * end of a load. The picture's own events drive both states: an error changes the cache mode, and
 * that new source triggers the next request.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '@/common/theme';
import { Picture, type PictureProps, type PictureSource } from '@/platform/media/picture';

interface Props extends Pick<PictureProps, 'resizeMode' | 'accessibilityLabel' | 'testID'> {
  /**
   * A `cache` given here counts until the first failure. Without one the mode is `web`.
   */
  options: PictureSource;
  style?: StyleProp<ViewStyle>;
}

/** A remote image that is cached on the device. After a failed load it is requested again, bypassing the cache. */
export function LoadingFastImage({ options, style, resizeMode = 'contain', ...props }: Props) {
  // Stays true for the life of the component, even when `options` changes to another image. Only a
  // new instance, for example through another `key`, starts with the cache again.
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View style={[styles.frame, style]}>
      <Picture
        {...props}
        source={{ ...options, cache: hasFailed ? 'reload' : (options.cache ?? 'web') }}
        plain={hasFailed}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => setHasFailed(true)}
      />
      {isLoading && <View testID="image-loading" style={[StyleSheet.absoluteFill, styles.placeholder]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  placeholder: { backgroundColor: AppColors.highlight },
});
