/*
 * Exports samples of the three separators, with the variants of their size, colour and direction.
 */
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { Divider, LineSeparator, ListDivider } from './separators';

/**
 * The vertical lines stretch to their parent's height, so they are shown in a row with a fixed
 * one.
 */
export default {
  Divider: <Divider />,
  'Divider in a given look': <Divider height={4} color={AppColors.ovraBlue} />,
  ListDivider: <ListDivider />,
  LineSeparator: <LineSeparator />,
  'LineSeparator, bold': <LineSeparator bold />,
  'LineSeparator, vertical': (
    <View style={{ flexDirection: 'row', height: 40, gap: 20 }}>
      <LineSeparator vertical />
      <LineSeparator vertical bold />
    </View>
  ),
};
