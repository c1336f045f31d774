/*
 * Renders a list row with a radio or checkbox mark at its right. The selection type picks one
 * entry of a lookup table, which supplies both the accessibility role and the pair of images, so
 * the two can't disagree. The row keeps no selection state: `selected` comes from the parent, and
 * a press goes to the `onPress` among the props handed on to `ListItemBasic`.
 */
import { memo } from 'react';
import { Image } from 'react-native';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { ListItemBasic, type ListItemBasicProps } from './ListItemBasic';

export const SelectType = {
  Single: 0,
  Multiple: 1,
} as const;
export type SelectType = (typeof SelectType)[keyof typeof SelectType];

const { zq } = CommonImages.buttons;
const marks = {
  [SelectType.Single]: { role: 'radio', selected: zq.radio_selected, unselected: zq.radio },
  [SelectType.Multiple]: { role: 'checkbox', selected: zq.check_box_filled, unselected: zq.check_box },
} as const;

export interface ListItemSelectableProps extends ListItemBasicProps {
  selected?: boolean;
  selectType?: SelectType;
  /**
   * Leaves out the image only. The role and the checked state are still set.
   */
  hideCheckmark?: boolean;
}

export const ListItemSelectable = memo(function ListItemSelectable({
  selected = false,
  selectType = SelectType.Single,
  hideCheckmark = false,
  ...props
}: ListItemSelectableProps) {
  const mark = marks[selectType];
  // The caller's other props are spread last, so a `rightElement` given by the caller takes the
  // place of the mark.
  return (
    <ListItemBasic
      accessibilityRole={mark.role}
      aria-checked={selected}
      rightElement={
        !hideCheckmark && (
          <Image
            testID="checkmark"
            source={selected ? mark.selected : mark.unselected}
            tintColor={selected ? AppColors.selectedBlue : AppColors.unselectedBlack}
            style={{ width: 24, height: 24 }}
          />
        )
      }
      {...props}
    />
  );
});
