import { isRightToLeft } from '@/platform/views/layoutDirection';

/** A row in which time runs to the right, in every language. */
export const leftToRight = () => (isRightToLeft() ? 'row-reverse' : 'row');
