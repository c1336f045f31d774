import { isRightToLeft } from '@/platform/layoutDirection';

/** Between a part and its whole. */
export const fractionSeparator = () => (isRightToLeft() ? '\\' : '/');
