/*
 * Wraps the platform's video player in a box that the caller sizes, with a black background behind
 * the picture.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Video } from '@/platform/media/video';
import { useTheme } from '../../widget/theme';

type Props = {
  src: string;
  showControls: boolean;
  onError: () => void;
  /**
   * Has to give the box its size, because the video fills it absolutely and adds no height.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A video that the user starts with the player's own controls. */
export const MediaVideo = ({ src, showControls, onError, style, testID }: Props) => (
  <View testID={testID} style={style}>
    <Video
      source={{ uri: src }}
      paused
      controls={showControls}
      onError={onError}
      style={[StyleSheet.absoluteFill, { backgroundColor: useTheme().palette.grey.black }]}
    />
  </View>
);
