/*
 * Shows the paging header with both directions enabled, with only the previous one, and with its
 * own colours and title size.
 */
import { AppColors } from '@/common/theme';
import { PagingHeader } from './PagingHeader';

/**
 * These handlers do nothing, so pressing a button leaves the title at "May 2026".
 */
const paging = { onPrevPress: () => {}, onNextPress: () => {} };

export default {
  'both ways': <PagingHeader title="May 2026" prevEnabled nextEnabled {...paging} />,
  'at the end': <PagingHeader title="May 2026" prevEnabled nextEnabled={false} {...paging} />,
  'in given colours': (
    <PagingHeader
      title="May 2026"
      prevEnabled
      nextEnabled={false}
      color={AppColors.pillar.activity}
      disabledColor={AppColors.errorGray}
      titleStyle={{ fontSize: 18 }}
      {...paging}
    />
  ),
};
