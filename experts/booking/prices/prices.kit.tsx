/*
 * Lists named samples of the price components with fixed data, covering a plain rate, a discount
 * with its drawer, and pricing by the minute and by the block.
 */
import { View } from 'react-native';
import { ExpertDiscountedRate, ExpertRate, ExpertRateWithDetails, MoneyBackGuarantee } from '.';

const discount = {
  discountedCostPerMinute: 100,
  discountedMinutes: 15,
  description: 'Half price on the first 15 minutes of your next call.',
};
const pricing = { costPerMinute: 200, discount };
/**
 * A block of 30 minutes is twice the 15 discounted ones, so the sample shows a mixed price: 15 *
 * 100 + 15 * 200 = 4500.
 */
const account = { id: 'account', schedulingBlockSize: 30 };
const nothing = () => {};

/**
 * The fixed height gives the drawer a container to open over. An account of null selects pricing
 * by the minute.
 */
export default {
  rate: <ExpertRate expert={{ pricing: { costPerMinute: 250 } }} />,
  'rate with a discount': (
    <View style={{ height: 450 }}>
      <ExpertRateWithDetails expert={{ pricing }} />
    </View>
  ),
  'discounted rate by the minute': <ExpertDiscountedRate expert={{ pricing, account: null }} />,
  'discounted rate by the block': <ExpertDiscountedRate expert={{ pricing, account }} onDetailsPress={nothing} />,
  'money-back guarantee': <MoneyBackGuarantee />,
};
