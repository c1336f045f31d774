/*
 * Sample elements of the footer, alone and with a supporting text.
 */
import { P1 } from '@/common/theme';
import { StickyFooter } from './StickyFooter';

export default {
  plain: <StickyFooter title="Create a Circle" />,
  'disabled, with support': <StickyFooter title="Save" disabled support={<P1>The minimum fee is $2.00.</P1>} />,
};
