/*
 * Samples of the spinner in its default and small sizes, each with its own colour.
 */
import { AppColors } from '@/common/theme';
import { Spinner } from './Spinner';

export default {
  large: <Spinner color={AppColors.ovraBlue} />,
  small: <Spinner size="small" color={AppColors.neutral} />,
};
