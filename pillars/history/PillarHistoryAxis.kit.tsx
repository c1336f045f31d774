/*
 * Examples of the weekday axis in its two layouts, equal columns and the fasting scale.
 */
import { PillarTypes } from '@/graphql/coding';
import { PillarHistoryAxis } from './PillarHistoryAxis';

export default {
  'below bars': <PillarHistoryAxis pillarType={PillarTypes.Activity} />,
  'below fasts': <PillarHistoryAxis pillarType={PillarTypes.Fasting} />,
};
