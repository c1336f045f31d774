/*
 * Renders a bitmap icon chosen by a numeric type, tinted with the given colour or else the theme's
 * primary one. `icons` maps a type to its picture and spoken label, and `TypedIcon` looks both up
 * at each render.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { CommonImages } from '@/common/images';
import { useCurrentTheme } from '@/common/theme';
import { t } from '@/core/i18n';
import type { Bitmap } from '@/platform/media/bitmap';
import { IconSize } from './CustomIcon';

export const IconType = {
  add: 0,
  check: 1,
  pencil: 2,
  chevronDown: 3,
  chevronUp: 4,
  homeTab: 5,
  feedTab: 6,
  notificationsTab: 7,
  learnTab: 8,
  profileTab: 9,
  audioPlay: 10,
  audioPause: 11,
} as const;
export type IconType = (typeof IconType)[keyof typeof IconType];

const { zq, audio } = CommonImages.buttons;
/**
 * The entries are optional because the tab types have none. The labels are functions, so that `t`
 * runs when an icon renders and not once when the module loads.
 */
const icons: { [Type in IconType]?: { picture: Bitmap; label: () => string } } = {
  [IconType.add]: {
    picture: zq.plus,
    label: () => t('add icon'),
  },
  [IconType.check]: {
    picture: zq.check,
    label: () => t('check icon'),
  },
  [IconType.pencil]: {
    picture: zq.pencil,
    label: () => t('edit icon'),
  },
  [IconType.chevronDown]: {
    picture: zq.chevron_down,
    label: () => t('down icon'),
  },
  [IconType.chevronUp]: {
    picture: zq.chevron_up,
    label: () => t('up icon'),
  },
  [IconType.audioPlay]: {
    picture: audio.play,
    label: () => t('play audio'),
  },
  [IconType.audioPause]: {
    picture: audio.pause,
    label: () => t('pause audio'),
  },
};

type Props = {
  type: IconType;
  medium?: boolean;
  large?: boolean;
  tintColor?: string;
  style?: StyleProp<ImageStyle>;
};

export function TypedIcon({ type, medium, large, tintColor, style }: Props) {
  const { primaryColor } = useCurrentTheme();
  // Undefined for a tab type: the image then has no source, role or label, but still takes up its
  // size.
  const icon = icons[type];
  // `medium` wins if both flags are set.
  const size = medium ? IconSize.medium : large ? IconSize.large : IconSize.small;
  return (
    <Image
      source={icon?.picture}
      resizeMode="contain"
      tintColor={tintColor ?? primaryColor}
      style={[{ width: size, height: size }, style]}
      role={icon && 'img'}
      accessibilityLabel={icon?.label()}
    />
  );
}
