/*
 * Checks formatting first without components, then through the time component and the provider.
 * Messages are compared with exact texts in several languages, so plural rules, digits and
 * fallbacks are all exercised with real translations. The time tests run on a fake clock, and the
 * last test changes the fake device's locale while a screen is mounted.
 */
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import { I18nManager, Text } from 'react-native';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { loadLanguage } from '@/translations/tables';
import { ovraappsSocialTranslation } from '../texts';
import { IntlProvider, intl, RelativeTime, useIntl } from '.';
import { createFormatting } from './formatting';

// 22 and 112 end in the same digit but need different English ordinals. A count of 0 takes the
// exact case, which shows no number.
test.each([
  ['en', 'xEMmxi', { position: 22 }, '22nd'],
  ['en', 'xEMmxi', { position: 112 }, '112th'],
  ['en', 'commentCountId', { replyCount: 0 }, 'comment'],
  ['en', 'commentCountId', { replyCount: 1 }, '1 comment'],
  ['en', 'commentCountId', { replyCount: 1234 }, '1,234 comments'],
  ['de', 'xEMmxi', { position: 1 }, '1.'],
  ['fr', 'T4KXb2', { memberCount: 0 }, '0 membre'],
  ['ar', 'commentCountId', { replyCount: 2 }, 'التعليقات: ٢'],
  ['de', 'kAEQyV', {}, 'OK'],
  ['en', 'CL+uXm', { userName: 'Ann', circleName: 'Walkers' }, "Ann's post in Walkers"],
] as const)('%s message %s with %j reads %s', async (language, id, values, text) => {
  // The messages are looked up synchronously when the formatting is created, so the table has to
  // be loaded by then.
  await loadLanguage(language);
  expect(createFormatting(language).formatMessage({ id }, values)).toBe(text);
});

test.each([
  ['en', '5m ago'],
  ['de', 'vor 5 Min.'],
  ['fr', 'il y a 5 min'],
] as const)('a narrow time in %s reads "%s"', (language, text) => {
  const time = createFormatting(language).formatRelativeTime(-5, 'minute', { style: 'narrow' });
  // Locale data may put no-break spaces into the result, which would not equal the plain ones
  // typed above.
  expect(time.replaceAll(/\s/g, ' ')).toBe(text);
});

test('tags become elements', () => {
  const strong = (text: React.ReactNode) => <b>{text}</b>;
  const message = intl.formatMessage({ id: 'CL+uXm' }, { userName: 'Ann', circleName: 'Walkers', strong });
  expect(render(<Text>{message}</Text>).container.innerHTML).toContain("<b>Ann's</b> post in <b>Walkers</b>");
});

test('a formatter is created once for the same options', () => {
  // The spy must be in place before the formatting is created, or a constructor call could go
  // uncounted.
  const made = jest.spyOn(Intl, 'NumberFormat');
  const { formatNumber } = createFormatting('en');
  expect([5, 9].map((value) => formatNumber(value, { minimumIntegerDigits: 2 }))).toEqual(['05', '09']);
  expect(made).toHaveBeenCalledTimes(1);
  made.mockRestore();
});

test.each([
  ['de', 'Kommentar hinzufügen'],
  ['en', 'Add a comment'],
  ['it', 'Add a comment'],
])('the translations that a host gets for %s contain "%s"', async (language, text) => {
  expect(await ovraappsSocialTranslation(language)()).toMatchObject({ addACommentId: text });
});

describe('relative time', () => {
  beforeEach(() => {
    // The fake clock moves both the current time and the component's interval.
    jest.useFakeTimers();
  });
  afterEach(() => {
    jest.useRealTimers();
  });
  const ago = (minutes: number) => <RelativeTime date={Date.now() - 60_000 * minutes} />;

  // 59.7 minutes round to 60, which is too many for minutes, so the hour is chosen. 23.7 hours
  // likewise round to 24 and become a day. A negative age is a date in the future and is clamped
  // to now.
  test.each([
    [0, 'now'],
    [-5, 'now'],
    [59.7, '1 hour ago'],
    [23.7 * 60, 'yesterday'],
    [400 * 24 * 60, 'last year'],
    [Number.NaN, ''],
  ])('%d minutes ago reads "%s"', (minutes, text) => {
    expect(render(ago(minutes)).container.textContent).toBe(text);
  });

  test('updates as time passes, and a new date is never in the future', () => {
    const { container, rerender } = render(ago(2));
    // The interval fires once, at 60 seconds, when the date is exactly 3 minutes old. The
    // remaining 20 seconds cause no further update.
    act(() => jest.advanceTimersByTime(80_000));
    expect(container.textContent).toBe('3 minutes ago');
    rerender(ago(0));
    expect(container.textContent).toBe('now');
  });
});

let built = 0;
function Screen() {
  // The initializer runs once per mount, so the number shown reveals whether the screen was
  // mounted again.
  const [number] = useState(() => ++built);
  return <Text>{`${number} ${useIntl().formatMessage({ id: '47FYwb' })}`}</Text>;
}

test('children remount when the device language changes, but not when only the region does', async () => {
  const forceRTL = jest.spyOn(I18nManager, 'forceRTL');
  const { container } = render(
    <IntlProvider>
      <Screen />
    </IntlProvider>,
  );
  expect(container.textContent).toBe('1 Cancel');
  // The region changes but the language stays English, so the provider keeps its formatting and
  // its key.
  await act(async () => setDeviceLocale({ tags: ['en-GB'] }));
  expect(container.textContent).toBe('1 Cancel');
  await act(async () => setDeviceLocale({ tags: ['ar-EG'] }));
  // The object for code outside components must have switched to Arabic too.
  expect(container.textContent).toBe(`2 ${intl.formatMessage({ id: '47FYwb' })}`);
  expect(forceRTL).toHaveBeenLastCalledWith(true);
});
