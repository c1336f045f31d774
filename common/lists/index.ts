export { DividedList } from './DividedList';
export { ListItemBasic, ListItemType } from './ListItemBasic';
export { ListItemSelectable, SelectType } from './ListItemSelectable';
export { ListLoadingFooter } from './ListLoadingFooter';
export { EmptyList, SelectableList } from './SelectableList';
export { SwipeableRow } from './SwipeableRow';
export { Divider, LineSeparator, ListDivider } from './separators';
