/*
 * Shows the footer in its three states. Where members exist, a row stands above it, because the
 * footer's edge overlaps the end of that row.
 */
import { ListItemBasic } from '@/common/lists';
import { ListLoadingFooter } from './ListLoadingFooter';

const lastRow = <ListItemBasic title="Jonas" containerStyles={{ marginHorizontal: 16, width: 'auto' }} />;

export default {
  'loading the first': <ListLoadingFooter loading hasMembers={false} />,
  'loading more': (
    <>
      {lastRow}
      <ListLoadingFooter loading hasMembers />
    </>
  ),
  'all there': (
    <>
      {lastRow}
      <ListLoadingFooter loading={false} hasMembers />
    </>
  ),
};
