export { DividedList } from './DividedList';
export { ListItemBasic, type ListItemBasicProps, ListItemType } from './ListItemBasic';
export { ListItemSelectable, type ListItemSelectableProps, SelectType } from './ListItemSelectable';
export { EmptyList, type SelectableItem, SelectableList } from './SelectableList';
export { SwipeableRow, type SwipeableRowHandle } from './SwipeableRow';
export { Divider, LineSeparator, ListDivider } from './separators';
