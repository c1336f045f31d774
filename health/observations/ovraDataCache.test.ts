/*
 * Checks how the cached health profile changes when an observation is created or deleted, or when
 * the patient is updated. Each test writes the same mocked profile to a fresh cache, applies the
 * update functions to it and reads the patient back through the same query.
 */
import { createCache } from '@/graphql/cache';
import { codingForObservationType, ObservationType } from '@/graphql/coding';
import { createOvraDataPatient, ovraDataQueryMocked } from './emptyOvraData';
import {
  addObservationToOvraDataCache,
  removeObservationFromOvraDataCache,
  updatePatientOnOvraData,
} from './ovraDataCache';

const observation = (type: ObservationType, id: string) => ({
  __typename: 'Observation' as const,
  id,
  code: { __typename: 'CodeableConcept', coding: [codingForObservationType(type)] },
  effectiveDateTime: null,
  valueCodeableConcept: null,
});

/**
 * Passed to both writeQuery and readQuery, so what a test reads back is the very result that it
 * wrote.
 */
const profile = ovraDataQueryMocked(createOvraDataPatient());
function cacheWithProfile() {
  const cache = createCache();
  cache.writeQuery(profile);
  const patient = () => cache.readQuery(profile)?.user?.patient;
  return { cache, patient, answers: () => patient()?.occupation?.edges.map(({ node }) => node.id) };
}

test('a new answer comes first and only once, and is removed again', () => {
  const { cache, answers } = cacheWithProfile();
  for (const id of ['old', 'new', 'new'])
    addObservationToOvraDataCache(cache, { createObservation: observation(ObservationType.Occupation, id) });
  // The second 'new' finds its id in the list and changes nothing. Without that check the list
  // would be new, new, old.
  expect(answers()).toEqual(['new', 'old']);
  removeObservationFromOvraDataCache(cache, 'unknown');
  removeObservationFromOvraDataCache(cache, 'new');
  expect(answers()).toEqual(['old']);
});

// The two types are turned down for different reasons: Race has a key but no list, and Nutrition
// has no key.
test.each([ObservationType.Race, ObservationType.Nutrition])(
  'the profile has no list for an observation of %s',
  (type) => {
    const { cache, patient } = cacheWithProfile();
    const before = patient();
    addObservationToOvraDataCache(cache, { createObservation: observation(type, 'new') });
    expect(patient()).toEqual(before);
  },
);

test('a changed patient keeps the fields that the server did not return', () => {
  const { cache, patient } = cacheWithProfile();
  const before = patient();
  updatePatientOnOvraData(cache, { data: { updatePatient: { gender: 'female' } } });
  expect(patient()).toEqual({ ...before, gender: 'female' });
});
