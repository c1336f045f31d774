export { DividedList } from './DividedList';
export { ListItemBasic, ListItemType } from './ListItemBasic';
export { ListItemSelectable, SelectType } from './ListItemSelectable';
export { ListLoadingFooter } from './ListLoadingFooter';
export { PagedList } from './PagedList';
export { EmptyList, SelectableList } from './SelectableList';
export { SwipeableRow } from './SwipeableRow';
export { Divider, LineSeparator, ListDivider } from './separators';
export { type Paged, usePaging } from './usePaging';
