/*
 * Exports named samples of a selectable row: a pair as radio choices, a pair as checkboxes, and a
 * selected row without its mark.
 */
import { ListItemSelectable, SelectType } from './ListItemSelectable';

/**
 * The samples hold no state, so a press leaves the marks as they are.
 */
const press = () => {};

export default {
  'one of several': (
    <>
      <ListItemSelectable title="Kilograms" selected onPress={press} />
      <ListItemSelectable title="Pounds" onPress={press} />
    </>
  ),
  'any of several': (
    <>
      <ListItemSelectable title="Monday" selected selectType={SelectType.Multiple} onPress={press} />
      <ListItemSelectable title="Tuesday" selectType={SelectType.Multiple} onPress={press} />
    </>
  ),
  'without a mark': <ListItemSelectable title="Kilograms" selected hideCheckmark onPress={press} />,
};
