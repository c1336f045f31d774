/*
 * Checks that texts come out in the language that a request asks for, mostly through a real server
 * that all tests here share. The expected values also pin down the fallbacks: to the next language
 * in the header, and finally to English.
 */
import axios from 'axios';
import { lakesideCoaches } from './seeds/experts';
import { lakeside } from './seeds/projects';
import { startCloud, type TestCloud } from './testing';
import { inLanguageOf, t } from './texts';

let cloud: TestCloud;
beforeAll(async () => {
  cloud = await startCloud();
});
// A server that keeps listening could stop Jest from exiting.
afterAll(() => cloud.close());

/**
 * Each call starts a new session, so the tests don't depend on each other's tokens.
 */
const headers = (language: string) => ({
  'Accept-Language': language,
  Authorization: `Bearer ${cloud.signIn().accessToken}`,
  'Norvale-Account': lakeside.accountId,
});

/**
 * Reads the water tracker's name, then its first unit: the identifier, which stays "glasses" in
 * every language, and the forms for one and for few.
 */
async function water(language: string) {
  const url = `${cloud.origin}/v1/track-tiles/trackers?project=${lakeside.projectId}`;
  const { data } = await axios.get(url, { headers: headers(language) });
  const { name, units } = data.find(({ icon }: { icon: string }) => icon === 'water');
  return [name, units[0].unit, units[0].displayOne, units[0].displayFew];
}

// Only the first two letters of a tag count, so `de-CH` is German. `fi` is skipped in favour of
// `fr`, and `ja` alone falls back to English. Of these languages, only Arabic has a separate form
// for "few".
test.each([
  ['de-CH, en', ['Wasser', 'glasses', '{{count}} Glas', undefined]],
  ['ar-EG', ['الماء', 'glasses', '{{count}} كوب', '{{count}} أكواب']],
  ['fi, fr;q=0.8', ['Eau', 'glasses', '{{count}} verre', undefined]],
  ['ja', ['Water', 'glasses', '{{count}} Glass', undefined]],
])('a tracker and the forms of its unit for %s', async (language, texts) => {
  expect(await water(language)).toEqual(texts);
});

test('a notification is in the language of its reader, with the names as they are', async () => {
  const query = '{ notificationsForUser(first: 50) { edges { node { fullText } } } }';
  const { data } = await axios.post(`${cloud.origin}/v1/graphql`, { query }, { headers: headers('de') });
  const texts = data.data.notificationsForUser.edges.map(({ node }: { node: { fullText: string } }) => node.fullText);
  expect(texts).toContain('Noah Bennett hat Ihnen in Lakeside Walkers geantwortet');
  expect(texts).toContain('Lakeside Health Research bittet Sie um Antworten: Wochenrückblick');
});

test('a number within a text has the digits of its language', () => {
  // Needs no server. The region is cut off before formatting, so `ar-MA` gets the digits of plain
  // `ar`.
  expect(inLanguageOf('ar-MA', () => t('{{place}} of {{all}}', { place: 2, all: 3 }))).toBe('٢ من ٣');
});

test('the filters of the experts are in the language of the booking dialog, which is English or Spanish', async () => {
  const ask = async (language: string) => {
    const query = '{ skills { label } }';
    const account = { ...headers(language), 'Norvale-Account': lakesideCoaches };
    const { data } = await axios.post(`${cloud.origin}/v1/connect/open/graphql`, { query }, { headers: account });
    return data.data.skills[0].label;
  };
  // German falls back to English here, although the tests above get German texts with the same
  // header.
  expect([await ask('es-MX'), await ask('de')]).toEqual(['Necesito ayuda para', 'I need help with']);
});
