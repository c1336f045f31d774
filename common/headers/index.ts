export { useDateFormatter } from '@/common/helpers/formatters';
export { isCompactScreen } from '@/common/helpers/screen';
export { defaultHeaderOptions } from './defaultHeaderOptions';
export { HeaderButtons, Item, type ItemProps } from './headerButtons';
export { SortType } from './sortType';
