/*
 * Draws a reaction as its image if it has a URL, and otherwise as the text in `type`. `width` and
 * `height` apply only to the image, `textStyle` only to the text.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { LoadingImage, type ReactionTotal } from '@/common/social-ui';
import { authSource } from '../authSource';

type Props = {
  reaction: Pick<ReactionTotal, 'type' | 'url'>;
  width: number;
  height: number;
  textStyle?: StyleProp<TextStyle>;
};

export const ReactionImage = ({ reaction: { type, url }, width, height, textStyle }: Props) =>
  url ? (
    <LoadingImage source={authSource(url)} resizeMode="contain" showHiddenImg={false} style={{ width, height }} />
  ) : (
    <Text style={textStyle}>{type}</Text>
  );
