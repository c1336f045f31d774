/*
 * Shows where dividers go: a title with two rows has three, a single row without a title has two,
 * and a title alone has one.
 */
import { DividedList } from './DividedList';
import { ListItemBasic } from './ListItemBasic';

export default {
  'with a title': (
    <DividedList title="Profile">
      <ListItemBasic title="Name" />
      <ListItemBasic title="Birthday" />
    </DividedList>
  ),
  'without a title': (
    <DividedList>
      <ListItemBasic title="Name" />
    </DividedList>
  ),
  'a title alone': <DividedList title="Profile" />,
};
