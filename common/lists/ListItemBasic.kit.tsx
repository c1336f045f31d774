/*
 * Shows the row with its optional parts, as a card, disabled, and without a press of its own.
 */
import { SmallActionButton } from '@/common/buttons';
import { IconType, TypedIcon } from '@/common/icons';
import { B3 } from '@/common/theme';
import { ListItemBasic, ListItemType } from './ListItemBasic';

/**
 * Even an empty handler makes a row a button with press feedback. The reminders sample has none,
 * so there only the inner button can be pressed. The disabled sample needs it too, because a row
 * without `onPress` is not dimmed.
 */
const press = () => {};

export default {
  'title only': <ListItemBasic title="Notifications" onPress={press} />,
  'with all parts': (
    <ListItemBasic
      title="Weight"
      subTitle="Measured this morning"
      required
      Image={<TypedIcon type={IconType.pencil} medium />}
      rightElement={<B3>72.5 kg</B3>}
      bottomElement={<B3>Your goal is 70 kg</B3>}
      bottomContainerStyles={{ padding: 16 }}
      onPress={press}
    />
  ),
  'a card': <ListItemBasic title="Weight" subTitle="72.5 kg" type={ListItemType.margin} onPress={press} />,
  'not pressable, with a control of its own': (
    <ListItemBasic title="Reminders" rightElement={<SmallActionButton title="Change" />} />
  ),
  disabled: <ListItemBasic title="Notifications" disabled onPress={press} />,
};
