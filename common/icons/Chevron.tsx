/*
 * Draws a tinted chevron whose picture follows the reading direction. `chevronPicture` is
 * separate, so that code with its own image element can use the same choice.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { ControlImages } from '@/common/images';
import { isRightToLeft } from '@/platform/views/layoutDirection';

type Direction = 'back' | 'forward';

/** Mirrors the chevron in right-to-left layouts. */
export function chevronPicture(direction: Direction) {
  const { left, right } = ControlImages.navigation.chevron;
  // Back in a left-to-right layout compares true with false and gives `left`; forward gives
  // `right`. A right-to-left layout swaps both.
  return (direction === 'back') === isRightToLeft() ? right : left;
}

type Props = { direction?: Direction; color: string; size?: number; style?: StyleProp<ImageStyle> };

export const Chevron = ({ direction = 'forward', color, size = 24, style }: Props) => (
  <Image
    source={chevronPicture(direction)}
    tintColor={color}
    resizeMode="contain"
    style={[{ width: size, height: size }, style]}
    aria-hidden
  />
);
