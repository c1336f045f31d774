/*
 * Lets the owner enter the monthly fee of a new circle, in cents. The amount lives in this
 * screen's state while it is typed and reaches the opener through the `onSave` param only when the
 * owner saves, so leaving in another way drops it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { InputModalFormGroup, SupportMessage } from '../../inputs/InputModalFormGroup';
import type { CircleSubscriptionFeeParams } from '../../routes';
import { MoneyInput } from './MoneyInput';
import { CIRCLE_SUBSCRIPTION_MAXIMUM_FEE_CENTS, CIRCLE_SUBSCRIPTION_MINIMUM_FEE_CENTS } from './subscriptionFeeToInput';

export default function CircleSubscriptionFeeScreen({ navigation, route }: ScreenProps<CircleSubscriptionFeeParams>) {
  // The param only sets the starting value; a later change of it would not replace what was typed.
  const [cents, setCents] = useState(route.params?.subscriptionFeeCents ?? 0);

  function save() {
    // The amount is handed over before the screen closes.
    route.params?.onSave?.(cents);
    closeScreen(navigation, route);
  }

  // The minimum is checked here and the maximum in `MoneyInput`. Digits arrive one at a time, so
  // 5.00 passes through 5 and 50 cents, and an input that refused amounts below the minimum could
  // never reach it.
  return (
    <InputModalFormGroup disabled={cents < CIRCLE_SUBSCRIPTION_MINIMUM_FEE_CENTS} onSavePress={save}>
      <SupportMessage>
        {t('this-price-can-not-be-adjusted-description', {
          defaultValue:
            'Once you set this price & create your Circle, this price can not be adjusted. The minimum monthly fee is $2.00 and the maximum fee is $1000.',
        })}
      </SupportMessage>
      <View style={styles.fee}>
        <MoneyInput
          label={t('monthly-subscription-fee-title', { defaultValue: 'Monthly subscription fee' })}
          cents={cents}
          maximumCents={CIRCLE_SUBSCRIPTION_MAXIMUM_FEE_CENTS}
          onChange={setCents}
        />
      </View>
    </InputModalFormGroup>
  );
}

const styles = StyleSheet.create({ fee: { padding: Padding.standard } });
