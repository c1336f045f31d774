/*
 * Checks the conversion between a circle's stored settings and the values being edited, in both
 * directions, along with the text of a fast range. The cases cover new circles, the device's
 * language and absent fields.
 */
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { formatDisplayValue } from './forumSettings';
import { forumSettingsToValues, settingsValuesToInput } from './forumSettingsConversion';

test('a circle without settings keeps its own language and location', () => {
  const values = forumSettingsToValues(null, { preferredLanguage: 'fi', geographicalArea: 'Oulu' });
  expect(values).toMatchObject({ preferredLanguage: 'fi', geographicalArea: 'Oulu', fastDuration: [16, 72] });
});

test.each([
  ['en-GB', 'en'],
  ['zh-Hant-HK', 'zh-hant'],
  ['zh-TW', 'zh-tw'],
  ['zh-CN', undefined],
  ['is-IS', undefined],
])('on a device in %s a new circle prefers %s', (tag, language) => {
  // The fake locale has to be set before the conversion, which reads the device's locale when it
  // is called.
  setDeviceLocale({ tags: [tag] });
  expect(forumSettingsToValues().preferredLanguage).toBe(language);
});

test.each([
  [{ minimum: 57600, maximum: 259200 }, '16 - 72 hours'],
  [{ minimum: 5400, maximum: null }, '1.5+ hours'],
  [null, null],
])('the fast duration %j reads as %s and is saved unchanged, and missing switches are off', (range, text) => {
  // The null case must stay null, since spreading it would build a range object with just a type
  // name.
  const fastDuration = range && ({ __typename: 'FastDurationRange', ...range } as const);
  const switches = { moodUpdates: null, joinCircle: true, weeklyTopOvraPointUsers: null };
  const values = forumSettingsToValues({
    __typename: 'ForumSettings',
    userSettings: null,
    notificationSettings: {
      __typename: 'NotificationSettings',
      ovra: { __typename: 'OvraNotificationSettings', fastDuration, ...switches },
    },
  });
  // 57600 / 3600 is 16 and 259200 / 3600 is 72, while 5400 seconds give 1.5 hours.
  expect(values.fastDuration && formatDisplayValue(values.fastDuration)).toBe(text);
  expect(settingsValuesToInput(values).notificationSettings.ovra).toEqual({
    fastDuration: range,
    moodUpdates: false,
    joinCircle: true,
    weeklyTopOvraPointUsers: false,
  });
});
