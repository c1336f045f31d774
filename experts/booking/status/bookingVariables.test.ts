/*
 * Checks that a null `pricing` makes both cost fields 0: `null && costPerMinute` is null, and `??
 * 0` replaces it, whatever the sample expert costs.
 */
import { sampleExpert } from '../../widget/presentations/sampleWidget';
import { getInitialState } from '../../widget/state';
import { bookingVariables } from './bookingVariables';

test('a booking does not accept a price that the service has not sent for the user', () => {
  const widgetState = { ...getInitialState({ account: 'a' }), expertiseSourceData: { ...sampleExpert, pricing: null } };
  expect(bookingVariables({ widgetState })).toMatchObject({ expectedCostPerMinute: 0, pricing: { expectedCost: 0 } });
});
