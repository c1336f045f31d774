/*
 * Builds two ready-made payment steps from the sample expert, for showing the step without a
 * wizard or a booking behind it. Both go through `step`, which fills in a scheduled call with a
 * no-show fee and callbacks that do nothing.
 */
import { View } from 'react-native';
import { ConsentType } from '../../widget/consentType';
import { sampleExpert } from '../../widget/presentations/sampleWidget';
import { ConversationType, type Expert, getInitialState } from '../../widget/state';
import { ConnectFormPayment } from './ConnectFormPayment';

const ignore = () => {};
const wizardState = {
  steps: 5,
  currentStep: 3,
  goToNextStep: ignore,
  goToPrevStep: ignore,
  goToStep: ignore,
  goToStepAtIndex: ignore,
};

const step = (pricing: Expert['pricing'], consentType?: ConsentType) => (
  <View style={{ height: 600 }}>
    <ConnectFormPayment
      widgetState={{
        ...getInitialState({ account: 'coaches', moneyBackGuarantee: true }),
        selectedConversationType: ConversationType.scheduleCall,
        expertiseSourceData: { ...sampleExpert, noShowFee: 2500, pricing },
      }}
      wizardState={wizardState}
      consentType={consentType}
      scheduledDate="2026-05-04T16:30:00Z"
      onTokenCreated={ignore}
      handleError={ignore}
    />
  </View>
);

/**
 * Amounts are in cents: the first entry reads $1.25/min for 15 minutes and $2.50/min afterwards,
 * the second is free apart from a $25.00 fee.
 */
export default {
  discount: step({
    costPerMinute: 250,
    discount: { discountedCostPerMinute: 125, discountedMinutes: 15, description: null },
  }),
  'no-show fee': step({ costPerMinute: 0 }, ConsentType.oem),
};
