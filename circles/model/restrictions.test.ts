/*
 * Checks how a circle's joining requirements are converted to edited values and to the server's
 * input, and how they are counted. Cleared, empty and absent requirements appear as separate
 * cases, since they give different results.
 */
import {
  ConditionKey,
  circleRestrictionsToInput,
  circleRestrictionsToValues,
  getCircleRestrictionsCount,
  init,
  type RestrictionValues,
  reducer,
} from './restrictions';

test("the server's restrictions become values, without education and without unset fields", () => {
  const age = { __typename: 'AgeRestriction', min: 18, max: null } as const;
  // toBe asks for the shared init object itself, not for an equal copy.
  expect(circleRestrictionsToValues(undefined)).toBe(init);
  expect(circleRestrictionsToValues({ __typename: 'CircleRestrictions' })).toBe(init);
  // The null weight and the null occupation list disappear, while the empty race list stays.
  expect(
    circleRestrictionsToValues({
      age,
      weight: null,
      race: { __typename: 'RaceRestriction', allowed: [] },
      occupation: { __typename: 'OccupationRestriction', allowed: null },
      primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction', allowed: ['healthy_aging'] },
      education: { __typename: 'EducationRestriction', allowed: [] },
    }),
  ).toStrictEqual({ AgeRange: age, Race: [], PrimaryHealthConcern: ['healthy_aging'] });
});

const age = { min: 18 };
const weight = { max: 90, unit: 'kg' } as const;

// The last case counts 1 for the age, 1 for the weight and 2 for the list.
test.each<[string, RestrictionValues, object | null, number]>([
  ['nothing chosen', init, null, 0],
  ['a cleared requirement', reducer({ AgeRange: age }, { key: ConditionKey.AgeRange }), {}, 0],
  ['an empty list', { Race: [] }, { race: { allowed: [] } }, 0],
  [
    'two ranges and a list',
    { AgeRange: age, WeightRange: weight, BiologicalSex: ['female', 'other'] },
    { age, weight, biologicalSex: { allowed: ['female', 'other'] } },
    4,
  ],
])('the input and the count of %s', (_, values, expected, count) => {
  const input = circleRestrictionsToInput(values);
  // toStrictEqual also fails on keys that hold undefined, so a cleared requirement must leave no
  // key in the input.
  expect(input).toStrictEqual(expected);
  expect([values, input ?? {}].map(getCircleRestrictionsCount)).toEqual([count, count]);
});
