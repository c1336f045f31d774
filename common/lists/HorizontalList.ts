export { HorizontalList } from '@/platform/views/horizontalList';
