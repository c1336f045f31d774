import { isRightToLeft } from '@/platform/views/layoutDirection';

/** The `flexDirection` that keeps a timeline running left to right, even in right-to-left layouts. */
export const leftToRight = () => (isRightToLeft() ? 'row-reverse' : 'row');
