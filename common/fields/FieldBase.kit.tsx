/*
 * Sample rows with and without a value, with a second button, and read-only.
 */
import { SmallActionButton } from '@/common/buttons';
import { FieldBase } from './FieldBase';

const press = () => {};

export default {
  'with a value': (
    <FieldBase field={{ title: 'Weight', value: 72.5, displayValue: '72.5 kg' }} isRequired onPress={press} />
  ),
  'without one': <FieldBase field={{ title: 'Occupation' }} onPress={press} />,
  'with another action': (
    <FieldBase
      field={{ title: 'Weight', value: 72.5 }}
      extraAction={<SmallActionButton title="History" />}
      onPress={press}
    />
  ),
  'only shown': <FieldBase field={{ title: 'Age', value: [18, 40], displayValue: '18 to 40 years' }} hideActions />,
};
