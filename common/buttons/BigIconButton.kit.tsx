/*
 * Sample elements of the big icon button, with both kinds of icon and in its inactive states.
 */
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { BigIconButton } from './BigIconButton';

/**
 * The button has no default text or border colour, so every sample passes these. The drawing takes
 * its colour through IconComponentProps instead, as textColor doesn't reach it.
 */
const look = { textColor: AppColors.text.dark, borderColor: AppColors.ovraBlue };

export default {
  'with a picture': <BigIconButton title="Take a photo" icon={CommonImages.buttons.camera} {...look} />,
  'with a drawing': (
    <BigIconButton
      title="Sleep"
      IconComponent={CommonImages.pillarsOutlined.sleep}
      IconComponentProps={{ fill: AppColors.pillar.sleep }}
      {...look}
    />
  ),
  disabled: <BigIconButton title="Take a photo" icon={CommonImages.buttons.camera} disabled {...look} />,
  loading: <BigIconButton title="Take a photo" icon={CommonImages.buttons.camera} loading {...look} />,
};
