/*
 * Samples of the chevron: forward at its default size, back smaller.
 */
import { AppColors } from '@/common/theme';
import { Chevron } from './Chevron';

export default {
  forward: <Chevron color={AppColors.ovraBlue} />,
  back: <Chevron direction="back" color={AppColors.ovraBlue} size={16} />,
};
