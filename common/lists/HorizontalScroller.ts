export { HorizontalScroller } from '@/platform/views/horizontalScroll';
