/*
 * Checks which URLs the app opens, by comparing those that the fake device module recorded with
 * the expected ones. The cases cover the language parameter of learning pages, the completion of a
 * missing scheme and the place of the UTM parameters in the query.
 */
import { settings } from '@/core/config';
import { overrideFeature } from '@/core/features';
import { openedLinks } from '@/platform/device/links.fake';
import { settled } from '@/testing/settled';
import { addUTMParams, openURL, openURLExternal } from '.';

test('learning pages open in the language of the app', async () => {
  jest.replaceProperty(settings, 'learningHost', 'learning.example');
  const page = `https://${settings.learningHost}/sleep`;
  // Opened while the feature is still off, so this page comes first in the list, unchanged.
  openURL(page);
  await overrideFeature('localizeLearningLibrary', true);
  for (const url of [
    page,
    `${page}?a=1&b=x?y#top`,
    `${page}#top`,
    `https://www.${settings.learningHost}/`,
    'https://%',
  ])
    openURL(url);
  expect(openedLinks).toEqual([
    page,
    `${page}?lang=en`,
    `${page}?lang=en&a=1&b=x?y#top`,
    `${page}?lang=en#top`,
    `https://www.${settings.learningHost}/`,
  ]);
});

test('a URL without a scheme gets https', async () => {
  openURLExternal('example.org/a');
  openURLExternal('mailto:a@example.org');
  await settled();
  expect(openedLinks).toEqual(['https://example.org/a', 'mailto:a@example.org']);
});

// In the second row the existing "%25" isn't encoded again. The lone surrogate becomes U+FFFD,
// hence "%EF%BF%BD".
test.each([
  ['https://a.org/b', 'Learn more', '?', 'Learn%20more'],
  ['https://a.org/b?c=d', '50%25 & up \ud83d', '&', '50%25%20&%20up%20%EF%BF%BD'],
])('%s gets the UTM parameters', (url, content, joint, encoded) => {
  const campaign = 'utm_source=app&utm_medium=referral&utm_campaign=solvane&utm_content=';
  expect(addUTMParams(url, content)).toBe(`${url}${joint}${campaign}${encoded}`);
});
