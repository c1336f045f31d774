/*
 * Mounts two consumers of today's tasks, one for all accounts and one for "harbor", over a mocked
 * task source. Their text lists the open IDs, then the done ones, which makes the split and the
 * outcome of overlapping loads visible.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { openComponent } from '@/testing';
import * as source from './todayTasks';
import { useTodayTasks } from './useTodayTasks';

// The mocked functions return undefined until they are given a result, so beforeEach sets all
// three.
jest.mock('./todayTasks');
const fetchConsents = jest.mocked(source.getAllConsentsForUser);
const fetchSurveys = jest.mocked(source.getAllSurveyResponsesForUser);

const task = (id: string, status: string, account = 'lakeside') => ({
  id,
  status,
  projectId: '1',
  accountName: '',
  account,
});
const consent = (id: string, status: string) => ({ ...task(id, status), directiveId: id, accountId: 'lakeside' });

/**
 * Set on each render, so a test can start a load from outside the components.
 */
let refetch = () => {};
function Today({ account }: { account?: string }) {
  const today = useTodayTasks({ account });
  refetch = today.refetch;
  const ids = (tasks: source.TodayTask[]) => tasks.map(({ id }) => id).join(' ');
  return (
    <Text testID={account ?? 'all'}>
      {today.loading ? 'loading' : `${ids(today.newTasks)}, done ${ids(today.doneTasks)}`}
    </Text>
  );
}

async function open() {
  await openComponent(
    <>
      <Today />
      <Today account="harbor" />
    </>,
  );
  // Lets the queued load start and the mocked responses settle before the first expectation.
  await act(async () => {});
}
const shown = (testID = 'all') => screen.getByTestId(testID).textContent;

beforeEach(() => {
  jest.mocked(source.getIncompleteProgramActivities).mockResolvedValue(0);
  fetchConsents.mockResolvedValue([consent('a', 'proposed'), consent('b', 'rejected'), consent('c', 'inactive')]);
  fetchSurveys.mockResolvedValue([task('d', 'in-progress'), task('e', 'completed'), task('f', 'completed', 'harbor')]);
});

test('tasks are split into open and done, and all consumers share one load', async () => {
  await open();
  // A rejected consent counts as done, and the inactive "c" appears in neither list. For "harbor"
  // nothing is open, so its text starts with the comma.
  expect(shown()).toBe('a d, done b e f');
  expect(shown('harbor')).toBe(', done f');
  expect(fetchSurveys).toHaveBeenCalledTimes(1);
});

// The earlier load's answer "g" counts only if the later load brought nothing. After a failure it
// is the newest data, which gives "a g". After a success with an empty list it comes too late and
// is dropped, which leaves "a".
test.each([
  ['a later one fails', new Error('offline'), 'a g'],
  ['a later one succeeds', [], 'a'],
])('of two loads, the earlier one responds after %s', async (_, later, newTasks) => {
  await open();
  // Replaced when the mocked fetch runs, so the refetch has to come before the call to respond.
  let respond = (_: source.SurveyTask[]) => {};
  fetchSurveys.mockImplementationOnce(() => new Promise((resolve) => (respond = resolve)));
  await act(async () => refetch());
  fetchSurveys.mockImplementationOnce(async () => {
    if (later instanceof Error) throw later;
    return later;
  });
  await act(async () => refetch());
  await act(async () => respond([task('g', 'in-progress')]));
  expect(shown()).toBe(`${newTasks}, done b`);
});
