import { useState } from 'react';
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { Picture, type PictureProps, type PictureSource } from '@/platform/media/picture';
import { PictureSpace } from '@/platform/media/pictureSpace';
import { onNativeDriver } from '@/platform/views/animation';

export interface FadingPictureProps extends Omit<PictureProps, 'source' | 'style'> {
  source: PictureSource;
  /** On web, gives an image whose style has no height its natural height. */
  showHiddenImg?: boolean;
  style?: StyleProp<ImageStyle>;
}

interface Props extends FadingPictureProps {
  /** The background colour while the image loads, and after it has failed. */
  placeholder: string;
  /** The image's final opacity over the placeholder. */
  opacity?: number;
}

export function FadingPicture({ placeholder, opacity = 1, showHiddenImg = true, style, onLoad, ...props }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  const [isOpaque, setIsOpaque] = useState(false);
  const { height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  const hasHeight = height !== undefined || aspectRatio !== undefined;

  // On web, the image reloads whenever the identity of its handler changes.
  const fadeIn = useStableCallback(() => {
    onLoad?.();
    Animated.timing(shown, { toValue: opacity, ...onNativeDriver }).start(() => setIsOpaque(opacity === 1));
  });

  return (
    <>
      {showHiddenImg && !hasHeight && <PictureSpace source={props.source} />}
      <View
        style={[
          styles.frame,
          !hasHeight && (showHiddenImg ? StyleSheet.absoluteFill : styles.high),
          !isOpaque && { backgroundColor: placeholder },
          style,
        ]}
      >
        <Animated.View style={[styles.picture, { opacity: shown }]}>
          <Picture {...props} onLoad={fadeIn} style={styles.picture} />
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  high: { height: '100%' },
  picture: { width: '100%', height: '100%' },
});
