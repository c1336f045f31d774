export { HorizontalList, HorizontalScroller } from '@/platform/views/horizontalScroll';
