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
const icons: { [Type in IconType]?: { picture: Bitmap; label: () => string } } = {
  [IconType.add]: {
    picture: zq.plus,
    label: () => t('7104882c009110b9584f53d54d9581e6', { defaultValue: 'add icon' }),
  },
  [IconType.check]: {
    picture: zq.check,
    label: () => t('c9b4fb6de8fa955f0fd09659d605f824', { defaultValue: 'check icon' }),
  },
  [IconType.pencil]: {
    picture: zq.pencil,
    label: () => t('44040e214e919d86d6a1f3f26db3d22c', { defaultValue: 'edit icon' }),
  },
  [IconType.chevronDown]: {
    picture: zq.chevron_down,
    label: () => t('339e567d463f8554a950c61c1b858fc9', { defaultValue: 'down icon' }),
  },
  [IconType.chevronUp]: {
    picture: zq.chevron_up,
    label: () => t('6a7df8834c4f9ac9fb88765658737d4b', { defaultValue: 'up icon' }),
  },
  [IconType.audioPlay]: {
    picture: audio.play,
    label: () => t('a144898bb95a89bd3241f6a8c08af9b2', { defaultValue: 'play audio' }),
  },
  [IconType.audioPause]: {
    picture: audio.pause,
    label: () => t('f0f92e61d31159d670e2a4e66de9e1d8', { defaultValue: 'pause audio' }),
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
  const icon = icons[type];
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
