/*
 * Exports samples of the list footer in three states: a first load without rows, a further load
 * below a row, and a finished list.
 */
import { View } from 'react-native';
import { ListItemBasic } from '@/common/lists';
import { AppColors } from '@/common/theme';
import { ListLoadingFooter } from './ListLoadingFooter';

const ground = { backgroundColor: AppColors.backgroundLightGray };
/**
 * Gives the footer a row to close, since the edge it draws overlaps whatever is above.
 */
const lastRow = <ListItemBasic title="Jonas" containerStyles={{ marginHorizontal: 16, width: 'auto' }} />;

export default {
  'loading the first': <ListLoadingFooter loading hasMembers={false} />,
  'loading more': (
    <View style={ground}>
      {lastRow}
      <ListLoadingFooter loading hasMembers />
    </View>
  ),
  'all there': (
    <View style={ground}>
      {lastRow}
      <ListLoadingFooter loading={false} hasMembers />
    </View>
  ),
};
