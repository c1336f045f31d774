import {
  CODE_SYSTEMS,
  codeWithSystemForObservationType,
  codingForProcedureType,
  getInternationalizedTitleByType,
  isPillarType,
  ObservationType,
  observationTypeForCode,
  optimisticCodingForProcedureType,
  ProcedureType,
  QUESTION_CODES,
  valueForObservationType,
} from '.';

test('observation lists are filtered by system and code', () => {
  expect(codeWithSystemForObservationType(ObservationType.Weight)).toBe('http://loinc.org|29463-7');
  expect(codeWithSystemForObservationType(ObservationType.BreathKetones)).toMatch(/\/biosense-research\|ACE$/);
});

test.each([
  ['29463-7', ObservationType.Weight],
  ['ACE', ObservationType.BreathKetones],
  [CODE_SYSTEMS.food.code, ObservationType.Nutrition],
  // A blood pressure component, a procedure, an answer and a question are not measurements.
  ['8480-6', null],
  [CODE_SYSTEMS.sleep.code, null],
  [CODE_SYSTEMS.tobacco.code, null],
  [QUESTION_CODES.tobacco, null],
])('code %s belongs to %s', (code, kind) => {
  expect(observationTypeForCode(code)).toBe(kind);
});

test('a measured value carries its unit; other kinds have none', () => {
  expect(valueForObservationType(ObservationType.HeartRate, 60)).toEqual({
    valueQuantity: { value: 60, unit: 'bpm', system: 'http://unitsofmeasure.org', code: '/min' },
  });
  expect(valueForObservationType(ObservationType.BloodPressureSystolic, 120)).toBeUndefined();
});

test('a procedure uses its own coding or that of the choice, and sleep ignores choices', () => {
  const yoga = { code: '006', display: 'Yoga' };
  expect(codingForProcedureType(ProcedureType.Mindful).display).toBe('Mindfulness');
  expect(optimisticCodingForProcedureType(ProcedureType.Mindful, yoga)).toMatchObject(yoga);
  expect(optimisticCodingForProcedureType(ProcedureType.Sleep, yoga)).toMatchObject({ code: '258158006' });
});

test('only titles from the catalogue are translated', () => {
  expect(['Cardio', 'cardio', 'constructor', undefined].map(getInternationalizedTitleByType)).toEqual([
    'Cardio',
    'cardio',
    'constructor',
    '',
  ]);
  expect(isPillarType('mindful')).toBe(false);
});
