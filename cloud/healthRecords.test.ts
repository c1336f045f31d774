/*
 * Checks how records are filtered and stored, from two sides. The table cases call findRecords
 * directly on a single activity, while the other tests go over HTTP to a cloud that is started
 * before each test and closed after it. There, ask is set anew for each cloud, because its address
 * and token belong to that cloud.
 */
import axios from 'axios';
import { print } from 'graphql';
import { codeSystems } from '@/core/config/codeSystems';
import { OvraDataDocument } from '@/graphql/healthProfileDocuments.generated';
import { ovraDataCodes } from '@/graphql/ovraDataCodes';
import { findRecords } from './healthRecords';
import { mayaId } from './seeds/people';
import { startCloud, type TestCloud } from './testing';

/**
 * In UTC this period runs from 22:30 to 23:15 on 28 March. The limits below are in UTC, so the
 * cases also cover the conversion of offsets.
 */
const running = {
  id: 'run',
  code: { coding: [{ system: codeSystems.activity, code: 'act-1.5' }] },
  performedPeriod: { start: '2026-03-28T23:30:00+01:00', end: '2026-03-29T00:15:00+01:00' },
};

// Lower limits are compared with the end of the period and upper limits with its start. With two
// dates both must hold: the end is after midnight UTC on the 28th, but the start isn't before it,
// so nothing is found.
test.each([
  ['a period that ends after the limit', { date: 'ge2026-03-28T23:10:00Z' }, true],
  ['a period that has ended', { date: 'gt2026-03-28T23:15:00Z' }, false],
  ['a period that begins before the limit', { date: 'le2026-03-28T22:30:00Z' }, true],
  ['a period that begins at the limit', { date: 'lt2026-03-28T22:30:00Z' }, false],
  ['only one of two dates', { dates: ['ge2026-03-28', 'lt2026-03-28'] }, false],
  ['a specialised activity', { codeBelow: '000' }, true],
  ['another family', { codeBelow: '011' }, false],
  ['the same code of another system', { code: `${codeSystems.nutrition}|act-1.5` }, false],
])('finds records by %s', (_, filter, isFound) => expect(findRecords([running], filter)).toHaveLength(isFound ? 1 : 0));

describe('over GraphQL', () => {
  let cloud: TestCloud;
  let ask: (query: string, variables: object) => Promise<Record<string, never>>;
  beforeEach(async () => {
    cloud = await startCloud({ seed: 'newUser' });
    const headers = { Authorization: `Bearer ${cloud.signIn().accessToken}` };
    ask = async (query, variables) => {
      const { data } = await axios.post(`${cloud.origin}/v1/graphql`, { query, variables }, { headers });
      // GraphQL reports errors in the body, where axios doesn't notice them, so they have to be
      // checked here.
      expect(data.errors).toBeUndefined();
      return data.data;
    };
  });
  afterEach(() => cloud.close());

  test('the profile of a new user has empty lists beside full lists of options', async () => {
    const profile = await ask(print(OvraDataDocument), { ...ovraDataCodes, userId: mayaId, date: 'lt2100-01-01' });
    // Fields without edges are left out, so the results below count only the lists. A list added
    // to or removed from the query changes the 21 or the 11.
    const areFilled = (holder: object) =>
      Object.values(holder).flatMap((field) => (field?.edges ? [field.edges.length > 0] : []));
    expect(areFilled(Object(profile.user).patient)).toEqual(Array(21).fill(false));
    expect(areFilled(profile)).toEqual(Array(11).fill(true));
  });

  const create = 'mutation C($o: ObservationIn!) { saved: createObservation(observation: $o) { id } }';

  test('an update replaces components by index, and null removes one', async () => {
    const components = (...values: (number | null)[]) =>
      values.map((value) => (value === null ? null : { valueQuantity: { value } }));
    const { saved } = await ask(create, { o: { component: components(1, 2, 3) } });
    const update =
      'mutation U($o: ObservationIn!) { saved: updateObservation(observation: $o) { component { valueQuantity { value } } } }';
    const { id } = Object(saved);
    // Indexes refer to the stored list 1, 2, 3: null drops the 1, 5 replaces the 2, and the 3
    // stays because the update doesn't reach its index.
    expect((await ask(update, { o: { id, component: components(null, 5) } })).saved).toEqual({
      component: components(5, 3),
    });
  });

  test('a day of the histogram begins at local midnight, also across a daylight saving change', async () => {
    const code = { coding: [{ system: codeSystems.loinc, code: '29463-7' }] };
    // The latest day is created first, so the order of the result can't come from the order of
    // creation.
    for (const [effectiveDateTime, value] of [
      ['2026-03-30T08:00:00+02:00', 3],
      ['2026-03-29T00:30:00+01:00', 1],
      ['2026-03-29T23:30:00+02:00', 2],
    ]) {
      await ask(create, { o: { code, effectiveDateTime, valueQuantity: { value, unit: 'kg' } } });
    }
    const query = `{ observationDateHistogram(coding: "29463-7", timeZone: "Europe/Berlin", interval: day) {
      aggregations { aggregationDate values { value } } } }`;
    // Berlin's midnight is 23:00 UTC before the change and 22:00 UTC after it, so 29 March has
    // only 23 hours. Steps of 24 hours would miss the second boundary.
    expect((await ask(query, {})).observationDateHistogram).toEqual({
      aggregations: [
        { aggregationDate: '2026-03-28T23:00:00.000Z', values: [{ value: 1 }, { value: 2 }] },
        { aggregationDate: '2026-03-29T22:00:00.000Z', values: [{ value: 3 }] },
      ],
    });
  });
});
