/*
 * Draws a pressable thumbnail: a picture at 70% opacity over black with a centred play icon. The
 * icon ignores pointer events, so a press on it reaches the thumbnail.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme/socialTokens';
import type { PictureSource } from '@/platform/media/picture';
import { Touchable } from '@/platform/views/touchable';
import { FadingPicture, type FadingPictureProps } from '../attachments/FadingPicture';
import { KitIcon } from '../KitIcon';
import { t } from '../texts';

interface Props extends Omit<FadingPictureProps, 'source'> {
  source?: PictureSource;
  onPress?: () => void;
}

/** A video's dimmed thumbnail with a large play icon. */
export function VideoThumbnail({ source, onPress, ...props }: Props) {
  // A missing source renders nothing, whereas `{}` still gives a black box that can be pressed.
  if (!source) return null;
  // The picture is keyed by its URL, so a new URL mounts a new picture and no state carries over
  // from the last one.
  return (
    <Touchable
      testID="thumbnail-image"
      accessibilityRole="imagebutton"
      accessibilityLabel={t('playId', { defaultValue: 'Play' })}
      onPress={onPress}
      style={[styles.thumbnail, !source.uri && [props.style, styles.empty]]}
    >
      {source.uri && <FadingPicture {...props} key={source.uri} source={source} placeholder="black" opacity={0.7} />}
      <View testID="thumbnail-image-play-icon" pointerEvents="none" style={[StyleSheet.absoluteFill, styles.mark]}>
        <KitIcon name="PlayVideo" size={70} color={colors.white} />
      </View>
    </Touchable>
  );
}

/**
 * `empty` applies only without a URL. The caller's style then goes on the touchable, as there is
 * no picture to carry it, and the height limit follows it so that 250 wins over a larger
 * `maxHeight`.
 */
const styles = StyleSheet.create({
  thumbnail: { backgroundColor: 'black', overflow: 'hidden' },
  empty: { maxHeight: 250 },
  mark: { alignItems: 'center', justifyContent: 'center' },
});
