import { isRightToLeft } from '@/platform/views/layoutDirection';

/** Between a part and its whole. */
export const fractionSeparator = () => (isRightToLeft() ? '\\' : '/');
