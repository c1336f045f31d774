import { CODE_SYSTEMS } from '../coding';
import { getMostRecentValueForPatient } from '.';

const own = (code: string) => ({ code, system: CODE_SYSTEMS.exercisePattern.system });
const equivalent = { code: '0010', system: 'another system' };
const answer = (effectiveDateTime: string, ...coding: (typeof equivalent)[]) => ({
  node: { effectiveDateTime, valueCodeableConcept: { coding } },
});

test.each([
  ['no answer', [], null],
  ['an answer without an equivalent coding', [answer('2024', own('0030'))], 'weekly'],
  ['an answer with two', [answer('2024', equivalent, equivalent, own('0050'))], 'every_day'],
  ['the latest of several', [answer('2023', own('0010')), answer('2025', own('0030')), answer('2024')], 'weekly'],
  [
    'answers from two time zones',
    [answer('2025-03-01T09:00:00+01:00', own('0010')), answer('2025-03-01T07:00:00-05:00', own('0030'))],
    'weekly',
  ],
])('the exercise pattern for %s', (_, edges, value) => {
  const patient = { exercisePattern: { edges } };
  expect(getMostRecentValueForPatient.exercisePattern(patient)?.value ?? null).toBe(value);
});
