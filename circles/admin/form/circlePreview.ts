/*
 * Builds a `Circle` object from the state of the creation form, so that it can be displayed like a
 * fetched one although it was never saved. The top-level fields are copied directly, while the
 * nested parts go through `forumSettingsOf` and `restrictionsOf`. Both add the `__typename` that a
 * query result carries on nested objects, which the form values don't have. The id is a constant,
 * so it can't tell one preview from another.
 */
import { settingsValuesToInput } from '../../model/forumSettingsConversion';
import type { RestrictionValues } from '../../model/restrictions';
import type { CirclePreview } from '../../routes';
import { type CircleFormState, newPhoto } from './circleFormState';

type Restrictions = CirclePreview['restrictions'];

/**
 * Only a missing list gives null. An empty array is truthy, so `[]` becomes a restriction with an
 * empty `allowed`. The `Name` parameter keeps the literal type of the typename, which the fields
 * of `Restrictions` need.
 */
const listOf = <Name extends string, Value>(__typename: Name, allowed: Value[] | undefined) =>
  allowed ? { __typename, allowed } : null;

/**
 * The two ranges are taken out by name because they have bounds instead of a list of values; the
 * rest stays in `lists`. An open bound becomes null: `{ min: 18 }` gives min 18 and max null. `??`
 * keeps a bound of 0.
 */
function restrictionsOf({ AgeRange, WeightRange, ...lists }: RestrictionValues): Restrictions {
  return {
    __typename: 'CircleRestrictions',
    age: AgeRange ? { __typename: 'AgeRestriction', min: AgeRange.min ?? null, max: AgeRange.max ?? null } : null,
    weight: WeightRange
      ? {
          __typename: 'WeightRestriction',
          min: WeightRange.min ?? null,
          max: WeightRange.max ?? null,
          unit: WeightRange.unit,
        }
      : null,
    biologicalSex: listOf('BiologicalSexRestriction', lists.BiologicalSex),
    race: listOf('RaceRestriction', lists.Race),
    exercisePattern: listOf('ExercisePatternRestriction', lists.ExercisePattern),
    dietaryPattern: listOf('DietaryPatternRestriction', lists.DietaryPattern),
    diagnosedConditions: listOf('DiagnosedConditionsRestriction', lists.DiagnosedConditions),
    primaryHealthConcerns: listOf('PrimaryHealthConcernsRestriction', lists.PrimaryHealthConcern),
    occupation: listOf('OccupationRestriction', lists.Occupation),
    familyConditions: listOf('FamilyConditionsRestriction', lists.FamilyConditions),
  };
}

/**
 * `fastDuration` is separated from `posts` because it is an object that needs a typename of its
 * own. If it is null or undefined, `&&` passes that value on instead of building an empty range.
 */
function forumSettingsOf(values: CircleFormState['forumSettings']): CirclePreview['forumSettings'] {
  const { userSettings, notificationSettings } = settingsValuesToInput(values);
  const { fastDuration, ...posts } = notificationSettings.ovra;
  return {
    __typename: 'ForumSettings',
    userSettings: { __typename: 'UserSettings', ...userSettings },
    notificationSettings: {
      __typename: 'NotificationSettings',
      ovra: {
        __typename: 'OvraNotificationSettings',
        ...posts,
        fastDuration: fastDuration && { __typename: 'FastDurationRange', ...fastDuration },
      },
    },
  };
}

/** The circle as the About page would show it to its owner after the creation. */
export const circlePreview = (state: CircleFormState, owner: CirclePreview['owner']): CirclePreview => ({
  __typename: 'Circle',
  id: 'preview-test-circle',
  name: state.name.trim(),
  type: state.isPublic ? 'public' : 'private',
  description: state.description,
  topicFocus: state.topicFocus ?? [],
  preferredLanguage: state.forumSettings.preferredLanguage ?? null,
  geographicalArea: state.forumSettings.geographicalArea,
  isMember: true,
  image: newPhoto(state) ?? '',
  owner,
  managingGroups: { __typename: 'CircleManagingGroupsConnection', edges: [] },
  owningAccount: null,
  forumSettings: forumSettingsOf(state.forumSettings),
  restrictions: restrictionsOf(state.restrictions),
  subscription: state.subscriptionFeeCents
    ? { __typename: 'CircleSubscription', currency: 'usd', fee: state.subscriptionFeeCents }
    : null,
});
