import { isRightToLeft } from '@/platform/views/layoutDirection';

/** The slash in "3/10", mirrored in right-to-left layouts. */
export const fractionSeparator = () => (isRightToLeft() ? '\\' : '/');
