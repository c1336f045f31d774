import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { Trans, t } from '.';

test('an English text stands at its call, with its values as they are', () => {
  expect(t('0149ff06f6ee6467cd142dabe619d0fc', { defaultValue: 'Elapsed' })).toBe('Elapsed');
  expect(t('x', { defaultValue: 'Hi {{ name }}, {{n, number}}', name: '<b>&', n: 1234.5 })).toBe('Hi <b>&, 1,234.5');
  expect(t('Reward: {{reward}}', { defaultValue: 'Reward: {{reward}}', reward: 'a cup' })).toBe('Reward: a cup');
});

test('a rich text binds its tags to elements', () => {
  const { container } = render(
    <Text>
      <Trans
        i18nKey="y"
        defaults="Please <here>tap</here> {{what}}"
        components={{ here: <Text testID="here" /> }}
        values={{ what: 'it' }}
      />
    </Text>,
  );
  expect(container.textContent).toBe('Please tap it');
  expect(container.querySelector('[data-testid=here]')?.textContent).toBe('tap');
});
