/*
 * Draws one time as a pressable row with a radio icon. The row is memoized, so a choice needs to
 * redraw only the rows whose `isSelected` changes. For that, `onPress` receives the slot as an
 * argument, and the list can give the same function to all rows.
 */
import { memo } from 'react';
import { Platform, Text } from 'react-native';
import { Touchable } from '@/common/buttons';
import { ListItem } from '../../widget/display';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { RadioIcon } from './RadioIcon';
import type { Slot } from './slotDays';

const testIds = { title: 'time-slot-title' };

type Props = { slot: Slot; isSelected: boolean; onPress: (slot: Slot) => void };

export const TimeSlot = Object.assign(
  memo(function TimeSlot({ slot, isSelected, onPress }: Props) {
    const { formatDate } = useTranslation();
    const styles = useStyles();
    // The zone in the title tells apart the times that occur twice when the clocks go back, such
    // as 1:30 AM EDT and 1:30 AM EST.
    return (
      <Touchable accessibilityRole="button" accessibilityState={{ selected: isSelected }} onPress={() => onPress(slot)}>
        <ListItem
          dividerBottom
          style={styles.row}
          content={
            <Text testID={testIds.title} style={[styles.time, isSelected && styles.selected]}>
              {formatDate(slot.startTime, 'p z')}
            </Text>
          }
          rightIcon={<RadioIcon isSelected={isSelected} />}
        />
      </Touchable>
    );
  }),
  { testIds },
);

const useStyles = makeStyles(({ palette, typography }) => ({
  row: { justifyContent: 'space-between' },
  time: {
    ...typography.button,
    fontSize: 16,
    color: Platform.OS === 'android' ? palette.grey[700] : palette.grey.black,
  },
  selected: { color: palette.primary.main },
}));
