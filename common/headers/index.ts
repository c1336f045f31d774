export { CircleDailyHeader, CircleHeaderTabs } from './circleHeaders';
export { DailyItemsHeader, TitleDateHeader } from './dateHeaders';
export { excludeEndDate } from './dateTitles';
export { defaultHeaderOptions } from './defaultHeaderOptions';
export { HeaderButtons, Item, type ItemProps } from './headerButtons';
export { PagingHeader } from './PagingHeader';
export { SortType } from './sortType';
