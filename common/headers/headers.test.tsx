/*
 * Tests the titles of date ranges as plain functions, and the headers, tabs and buttons by
 * rendering them and looking them up by role, label or text. The range titles use a fixed locale
 * and a fixed today, so their expected texts don't depend on the machine's clock. The paging test
 * renders headers for the current date first.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { addDays } from 'date-fns/addDays';
import { Provider } from 'react-redux';
import { CommonImages } from '@/common/images';
import { dateFormatter } from '@/core/format';
import { store } from '@/core/store';
import { CircleHeaderTabs, DailyItemsHeader, HeaderButtons, Item, type ItemProps, SortType, TitleDateHeader } from '.';
import { excludeEndDate, rangeTitle } from './dateTitles';

const formatter = dateFormatter(['en-US'], true, '');
/**
 * 20 May 2026, which makes 2026 the year that titles of fasts may leave out.
 */
const today = new Date(2026, 4, 20);

// Each row has a name, the start, the exclusive end and the title, with months counted from zero.
// December fits both the month and the year check, so its row pins down their order. The week of
// 2025 keeps its years because it isn't in the year of `today`.
test.each([
  ['a month', [2026, 2, 1], [2026, 3, 1], 'March 2026'],
  ['to the end of the year', [2026, 2, 1], [2027, 0, 1], '2026'],
  ['December', [2026, 11, 1], [2027, 0, 1], 'December 2026'],
  ['one day', [2026, 4, 4], [2026, 4, 5], 'Mon, May 4, 2026'],
  ['a week of this year', [2026, 4, 4], [2026, 4, 11], 'May 4  -  May 10'],
  ['a week of another year', [2025, 4, 5], [2025, 4, 12], 'May 5, 2025 - May 11, 2025'],
  // Daylight saving time starts on 29 March, so the last day of the range has 23 hours.
  ['a week with a short day', [2026, 2, 23], [2026, 2, 30], 'Mar 23  -  Mar 29'],
] as const)('title of a range of fasts: %s', (_, [y, m, d], [endYear, endMonth, endDay], title) => {
  const end = excludeEndDate(new Date(endYear, endMonth, endDay));
  expect(rangeTitle({ start: new Date(y, m, d), end, isFasting: true, today }, formatter)).toBe(title);
});

// For fasts, the same dates would give "March 2026".
test('a range that is not for fasts always shows both dates', () => {
  const range = { start: new Date(2026, 2, 1), end: new Date(2026, 2, 31), isFasting: false, today };
  expect(rangeTitle(range, formatter)).toBe('Mar 1, 2026 - Mar 31, 2026');
});

// Both headers share one mock, so its count covers the two next buttons together.
test("the user can't page past today or this week", () => {
  const onNextPress = jest.fn();
  const paging = { onPrevPress() {}, onNextPress };
  const headers = (date: Date) => (
    <Provider store={store}>
      <DailyItemsHeader {...paging} currentDate={date} trackingUnit="Minutes" />
      <TitleDateHeader {...paging} startDate={date} exclusiveEndDate={addDays(date, 7)} />
    </Provider>
  );
  const pressNext = () => {
    for (const button of screen.getAllByLabelText('Next Page')) fireEvent.click(button);
  };
  // Today is the last day of the daily header, and the range ends seven days from now, so both
  // next buttons start disabled.
  const view = render(headers(new Date()));
  expect(screen.getByText("Today's Minutes")).toBeTruthy();
  pressNext();
  expect(onNextPress).not.toHaveBeenCalled();
  // An earlier day enables the daily button. The range button follows once the clock has passed 11
  // May 2026, the exclusive end of this week.
  view.rerender(headers(new Date(2026, 4, 4)));
  pressNext();
  // One call from each header, as the clicks before the new render added none.
  expect(onNextPress).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Monday, May 4')).toBeTruthy();
});

test('the tabs of a leaderboard', () => {
  const change = jest.fn();
  const view = render(
    <CircleHeaderTabs selectedSortsOption={SortType.Weekly} handleSelectedSortsOptionChange={change} />,
  );
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Weekly');
  fireEvent.click(screen.getByRole('tab', { name: 'All Time' }));
  expect(change).toHaveBeenCalledWith(SortType.Total);
  // `Fast` is a valid sort without a tab, so its index is -1 and no tab may look selected.
  view.rerender(<CircleHeaderTabs selectedSortsOption={SortType.Fast} handleSelectedSortsOptionChange={change} />);
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
});

const { camera } = CommonImages.buttons;

// An empty `text` means that an icon was shown, any other text that the button fell back to its
// title. The "save" rows expect an icon, which holds just on platforms other than iOS. The last
// row passes a picture as well, to show that an unknown glyph name still leads to the title.
test.each<[string, ItemProps, { name: string; text: string }]>([
  ['a type', { type: 'save' }, { name: 'Save', text: '' }],
  ['a type with a label', { type: 'save', accessibilityLabel: 'Save fast' }, { name: 'Save fast', text: '' }],
  ['a title', { title: 'Skip' }, { name: 'Skip', text: 'Skip' }],
  ['a picture', { title: 'Camera', icon: camera }, { name: 'Camera', text: '' }],
  ['kwicon and an image', { title: 'Camera', iconName: 'kwicon', icon: camera }, { name: 'Camera', text: '' }],
  ['an unknown glyph', { title: 'Camera', iconName: 'none', icon: camera }, { name: 'Camera', text: 'Camera' }],
])('a header button with %s', (_, item, { name, text }) => {
  render(
    <HeaderButtons>
      <Item {...item} onPress={jest.fn()} />
    </HeaderButtons>,
  );
  expect(screen.getByRole('button', { name }).textContent).toBe(text);
});

test('a header button of an unknown type throws', () => {
  // React reports errors thrown during a render to the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  // The cast is needed because the type checker would refuse "undo".
  const type = 'undo' as ItemProps['type'];
  expect(() => render(<Item type={type} />)).toThrow('No header button type matching type: undo');
});
