export { VerticalList } from '@/platform/views/verticalList';
