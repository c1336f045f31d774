/*
 * Opens the whole Connect widget against a test cloud and checks the step for choosing an expert:
 * filtering by skill, choosing from the biography popover and repeating a failed search.
 * `openPicker` takes a test to the loaded list, and the helpers after it read the displayed names
 * and operate the filters.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { couponIds, lakesideCoaches } from '@/cloud/seeds/experts';
import { openCloud, openComponent } from '@/testing';
import type { AnalyticsRecord } from '../../widget/analytics';
import { Connect, type ConnectProps } from '../../widget/Connect';
import { FiltersPopover } from './FiltersPopover';

const expertsQuery = 'GetExpertiseSources';

/**
 * The props come last in the element, so a test can override the defaults. The returned cloud lets
 * it count requests or switch to failures.
 */
async function openPicker(props?: Partial<ConnectProps>) {
  const cloud = await openCloud();
  await openComponent(<Connect account={lakesideCoaches} skipInitialQuestion {...props} />, { cloud });
  fireEvent.click(await screen.findByText(/Grace Halloran/));
  await screen.findAllByTestId('expert-list-item');
  // Fixes the starting point at one request, on which the later count of 2 relies.
  await waitFor(() => expect(cloud.requests(expertsQuery)).toHaveLength(1));
  return cloud;
}

/**
 * Keeps the first word of each name in display order, so the comparisons check the order of the
 * cards as well.
 */
const names = () =>
  screen
    .queryAllByTestId('expert-list-item')
    .map((card) => within(card).getByTestId('expert-name').textContent?.split(' ')[0]);
// By test id, because `getByRole` takes seconds in a tree of this size.
const press = (button: keyof typeof FiltersPopover.testIds) =>
  fireEvent.click(screen.getByTestId(FiltersPopover.testIds[button]));
/**
 * `getByText` throws on several matches, so a label must be unique on the screen.
 */
const toggle = (...skills: string[]) => {
  for (const label of skills) fireEvent.click(screen.getByText(label));
};

test('skills narrow the list once they are applied, and clearing them brings everybody back', async () => {
  const cloud = await openPicker();
  const everybody = ['Grace', 'Omar', 'Rubén', 'Ida', 'Lena'];
  expect(names()).toEqual(everybody);

  // A cancelled tick must not come back: after reopening, Apply finds the filters unchanged. If
  // the tick had survived, it would cause an extra request and spoil the count below.
  press('popoverButton');
  toggle('Moving more');
  press('cancelButton');
  press('popoverButton');
  press('applyButton');
  press('popoverButton');
  toggle('Eating well', 'Sleeping better', 'English');
  press('applyButton');
  await waitFor(() => expect(names()).toEqual(['Grace', 'Rubén', 'Ida', 'Lena']));
  screen.getByText('Filters - 3');
  // Applying unchanged filters sends no request.
  expect(cloud.requests(expertsQuery)).toHaveLength(2);
  // Takes off two of the three filters and leaves 'Sleeping better', which matches nobody together
  // with 'Spanish'.
  press('popoverButton');
  toggle('Eating well', 'English');
  // A busy phone hands over both taps before React renders.
  screen.getByText('Spanish').click();
  // A plain DOM click, unlike `fireEvent`, is not wrapped in `act`. Apply therefore has to read
  // the latest edit itself, or 'Spanish' would be missing from the search.
  screen.getByTestId(FiltersPopover.testIds.applyButton).click();
  await screen.findByText(/we did not find any experts/);

  press('popoverButton');
  press('clearButton');
  press('applyButton');
  await waitFor(() => expect(names()).toEqual(everybody));
  expect(screen.getByTestId(FiltersPopover.testIds.popoverButton).textContent).toBe('Filters');
});

test('an expert can be chosen from the reviews, which the details of a discount do not open', async () => {
  const records: AnalyticsRecord[] = [];
  await openPicker({ coupon: couponIds.halfPrice, onAnalyticsEvent: (record) => void records.push(record) });
  const [, omar] = await screen.findAllByTestId('expert-list-item');
  if (!omar) throw new Error('Omar is missing');
  // The discount's details can lie inside the pressable biography, so the press must not reach the
  // handler that opens the popover.
  fireEvent.click(within(omar).getByText('Details'));
  await within(omar).findByText(/Half price/);
  expect(screen.queryByTestId('expert-bio-popover')).toBeNull();

  fireEvent.click(within(omar).getByText(/Physiotherapist/));
  const popover = within(screen.getByTestId('expert-bio-popover'));
  await popover.findByText(/already sleeping better/);
  fireEvent.click(popover.getByText('Close'));
  // The content stays until the drawer has closed.
  popover.getByText(/already sleeping better/);
  await waitFor(() => expect(screen.queryByTestId('expert-bio-popover')).toBeNull());

  // Opens the same biography a second time, which also shows that closing left the card usable.
  fireEvent.click(within(omar).getByText(/Physiotherapist/));
  fireEvent.click(within(screen.getByTestId('expert-bio-popover')).getByText('Schedule'));
  await screen.findByText('Pick your time');
  screen.getByText('Omar Sayegh');
  // Looks for one matching record among those collected, without fixing their number or their
  // other fields.
  expect(records).toContainEqual(
    expect.objectContaining({
      eventAction: 'expertList - onExpertSelected - schedule-video',
      eventLabel: 'expert available',
    }),
  );
});

test('a search that fails can be repeated', async () => {
  const cloud = await openPicker();
  // Only the experts query fails. The cloud is back to normal before Retry is pressed, and the
  // single name at the end shows that the retry kept the chosen filter.
  cloud.mode('500', { match: expertsQuery });
  press('popoverButton');
  toggle('Spanish');
  press('applyButton');
  const retry = await screen.findByText('Retry');
  cloud.mode('normal');
  fireEvent.click(retry);
  await waitFor(() => expect(names()).toEqual(['Rubén']));
});
