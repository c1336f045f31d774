import { openCloud, openComponent } from '@/testing';
import { weight } from '..';

test('a weight and its goal are stored in kilograms, and the weight can be deleted', async () => {
  const cloud = await openCloud({ seed: 'newUser' });
  const { client } = await openComponent(null, { cloud });
  const { data } = await weight.onSave(client)(150, 'lb');
  const stored = data?.createObservation;
  expect(stored?.valueQuantity).toMatchObject({ value: expect.closeTo(68.04, 2), unit: 'kg' });
  const goal = (await weight.onSaveGoal(client)(70, 'kg')).data?.createGoal;
  expect(weight.getObservationAdapterFromGoal(goal)?.valueQuantity).toEqual({ value: 70, unit: 'kg' });

  await weight.onClearConstructor(stored, client)();
  expect(cloud.data.observations.get(stored?.id)).toBeUndefined();
});

test.each([
  ['70 kg for an imperial user', 70, 'imperial', '154.3 lb'],
  ['70 kg for a metric user', 70, 'metric', '70 kg'],
  ['0', 0, 'metric', undefined],
] as const)('a weight of %s', (_, value, system, text) => {
  const stored = { effectiveDateTime: null, valueQuantity: { value, unit: 'kg' } };
  expect(weight.getDisplayValue(stored, system)).toBe(text);
});
