/*
 * Samples of the three price layouts: free, $40 for a series of four parts, and $30 instead of
 * $50.
 */
import { GroupSessionCost } from './GroupSessionCost';

const parts = [{}, {}, {}, {}];

export default {
  free: <GroupSessionCost pricing={{ totalCost: 0 }} />,
  series: <GroupSessionCost pricing={{ totalCost: 4000 }} seriesParts={parts} />,
  discounted: <GroupSessionCost pricing={{ totalCost: 5000, discount: { discountedCost: 3000 } }} />,
};
