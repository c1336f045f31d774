/** @jest-environment node */

import { createClient } from '@/graphql/client';
import { SEARCH_ACTIVITY_VARS, SEARCH_MINDFUL_VARS, SEARCH_NUTRITION_VARS } from '@/pillars/catalogues';
import { SearchCodingsQueryDocument as query } from '@/pillars/codingSearch.generated';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { openCloud } from '@/testing/openCloud';
import { kindIcon } from './kindIcons';

/**
 * The language is set before the client is created, and each call creates a new client, so the
 * second load does not reuse the client of the first language.
 */
async function loadKinds(language: string) {
  setDeviceLocale({ tags: [language] });
  const client = createClient();
  const catalogues = [SEARCH_ACTIVITY_VARS, SEARCH_NUTRITION_VARS, SEARCH_MINDFUL_VARS];
  const loaded = await Promise.all(catalogues.map((variables) => client.query({ query, variables })));
  return loaded.flatMap(({ data }) => data?.searchCodings?.edges ?? []).map(({ node }) => node);
}

// Kinds are paired by code because their display texts differ between languages. The check for
// "Ausdauer" proves that German texts did arrive; without it, two English lists would pass the
// comparison as well.
test('a kind has the same illustration in every language', async () => {
  await openCloud();
  const english = await loadKinds('en');
  const german = await loadKinds('de');
  expect(german.map(({ display }) => display)).toContain('Ausdauer');
  const byName = new Map(english.map(({ code, display }) => [code, kindIcon({ display })]));
  expect(new Map(german.map((kind) => [kind.code, kindIcon(kind)]))).toEqual(byName);
});
