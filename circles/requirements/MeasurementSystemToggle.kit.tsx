/*
 * Samples of the toggle with either system selected; changes are ignored.
 */
import { MeasurementSystemToggle } from './MeasurementSystemToggle';

export default {
  imperial: <MeasurementSystemToggle system="imperial" onChange={() => {}} />,
  metric: <MeasurementSystemToggle system="metric" onChange={() => {}} />,
};
