/*
 * Tests saving, clearing and displaying a weight and its goal against a simulated cloud. Some
 * tests make the cloud lose responses or go offline, then check what it has stored and not just
 * what the calls return.
 */
import { codeWithSystemForObservationType, ObservationType } from '@/graphql/coding';
import { openCloud, openComponent } from '@/testing';
import { weight } from '..';
import { observationsByType } from '../observations/observationCache';

test('a weight and its goal are stored in kilograms, and the weight can be deleted', async () => {
  const cloud = await openCloud({ seed: 'newUser' });
  const { client } = await openComponent(null, { cloud });
  const { data } = await weight.onSave(client)(150, 'lb');
  const stored = data?.createObservation;
  // 150 lb are 68.0389 kg, which is within the tolerance of 0.005 around 68.04.
  expect(stored?.valueQuantity).toMatchObject({ value: expect.closeTo(68.04, 2), unit: 'kg' });
  const goal = (await weight.onSaveGoal(client)(70, 'kg')).data?.createGoal;
  expect(weight.getObservationAdapterFromGoal(goal)?.valueQuantity).toEqual({ value: 70, unit: 'kg' });

  await weight.onClearConstructor(stored, client)();
  expect(cloud.data.observations.get(stored?.id)).toBeUndefined();
});

test('a weight, its goal and its deletion whose responses were lost are not reported as failed', async () => {
  const cloud = await openCloud();
  const { client } = await openComponent(null, { cloud });
  // Counted first, so that the test holds whatever entries the cloud starts with.
  const count = cloud.data.observations.all().length;
  for (const match of ['CreateObservation', 'CreateGoal', 'DeleteWeight']) cloud.mode('lost', { match });
  const { data } = await weight.onSave(client)(70, 'kg');
  const stored = data.createObservation;
  expect(cloud.data.observations.get(stored.id)).toMatchObject({ valueQuantity: { value: 70 } });
  const goal = (await weight.onSaveGoal(client)(65, 'kg')).data.createGoal;
  expect(goal?.target?.detailQuantity?.value).toBe(65);
  await weight.onClearConstructor(stored, client)();
  // One weight was added and one deleted, so a duplicate left behind by the lost response would
  // show up here.
  expect(cloud.data.observations.all()).toHaveLength(count);
});

test('a weight that the user enters again after a lost response is stored once', async () => {
  const cloud = await openCloud();
  const { client } = await openComponent(null, { cloud });
  const count = cloud.data.observations.all().length;
  cloud.mode('lost', { match: 'CreateObservation', times: 1 });
  // The list can't be read either, so the first save has no way to find its entry and has to
  // reject.
  cloud.mode('offline', { match: 'GetObservationConnectionsByType', times: 1 });
  await expect(weight.onSave(client)(70, 'kg')).rejects.toThrow();
  // Brings the weight that the server did store into the cached list before the user enters it
  // again.
  await observationsByType.reload(client, codeWithSystemForObservationType(ObservationType.Weight));
  await weight.onSave(client)(70, 'kg');
  // A second entry for the same weight would make this `count + 2`.
  expect(cloud.data.observations.all()).toHaveLength(count + 1);
});

// 70 kg are 154.32 lb, shown with one decimal. A weight of 0 counts as no value, so it has no
// text.
test.each([
  ['70 kg for an imperial user', 70, 'imperial', '154.3 lb'],
  ['70 kg for a metric user', 70, 'metric', '70 kg'],
  ['0', 0, 'metric', undefined],
] as const)('a weight of %s', (_, value, system, text) => {
  const stored = { effectiveDateTime: null, valueQuantity: { value, unit: 'kg' } };
  expect(weight.getDisplayValue(stored, system)).toBe(text);
});
