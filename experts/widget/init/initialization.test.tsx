/*
 * Tests the loading of widgets from the first request to the text on the screen, with a test cloud
 * in place of the service. A small host component joins the real reducer to the initialization
 * hook and shows the outcome as one line of text, which the tests wait for. They cover shared
 * requests, failure and retry, and group sessions. The last test drives the search hook alone, to
 * control the order in which two responses arrive.
 */
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useReducer } from 'react';
import { Text } from 'react-native';
import { lakesideCoaches } from '@/cloud/seeds/experts';
import { expertAccounts } from '@/core/config';
import { openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { AnalyticsContext, type AnalyticsRecord } from '../analytics';
import { getInitialState, makeSelectable, selectedExpert, stateReducer } from '../state';
import { initializeForAccount, initializeForGroupCall, useExpertiseSources, useWidgetInitialization } from '.';

type Props = { account?: string; groupSessionIdFilter?: string; deferInit?: boolean };

function Widget({ account = expertAccounts.nutrition, groupSessionIdFilter, deferInit = false }: Props) {
  // React calls `getInitialState` on the first render only, so a later change of `account` would
  // not reset this state.
  const [state, dispatch] = useReducer(stateReducer, { account }, getInitialState);
  const { conversationTypes } = state;
  const { loaded, error, clearError } = useWidgetInitialization({
    dispatch,
    isOutdated: false,
    onWidgetInitialized: () => {},
    initializeWithApi: (api, options) =>
      groupSessionIdFilter
        ? initializeForGroupCall(api, { ...options, groupSessionIdFilter })
        : initializeForAccount(api, options),
    initializationOptions: { deferInit, account, conversationTypes },
  });
  // A press on the error message is the retry button of this host.
  if (error) return <Text onPress={clearError}>{error.message}</Text>;
  // The number counts only the experts who are available now. A deferred widget stays at
  // `loading`.
  return <Text>{loaded ? `${selectedExpert(state)?.name} of ${state.availableSources.length}` : 'loading'}</Text>;
}

test('widgets that load together share one request, and 20 available experts need no second page', async () => {
  const cloud = await openCloud();
  // The third widget is deferred, so two texts appear, and both come from a single request.
  const { rerender } = render([<Widget key={1} />, <Widget key={2} />, <Widget key={3} deferInit />]);
  expect(await screen.findAllByText('Priya Raman of 20')).toHaveLength(2);
  expect(cloud.requests()).toHaveLength(1);
  // Clearing `deferInit` starts the third load. The first request is over by then and can't be
  // joined, so the total becomes two. The first page already holds 20 available experts, so no
  // widget adds a request for another page.
  rerender([<Widget key={1} />, <Widget key={2} />, <Widget key={3} />]);
  await waitFor(() => expect(screen.getAllByText('Priya Raman of 20')).toHaveLength(3));
  expect(cloud.requests()).toHaveLength(2);
});

test('a load that fails is sent four times, for all widgets, and can be tried again', async () => {
  const cloud = await openCloud();
  const records: AnalyticsRecord[] = [];
  const analytics = { onAnalyticsEvent: (record: AnalyticsRecord) => void records.push(record) };
  cloud.mode('500');
  render(
    <AnalyticsContext value={analytics}>
      <Widget />
      <Widget />
    </AnalyticsContext>,
  );
  const [failed] = await screen.findAllByText('Request failure Internal Server Error');
  // Four is the count for both widgets together: they share one load, and that load is sent four
  // times. Separate loads would give eight.
  expect(cloud.requests()).toHaveLength(4);
  cloud.mode('normal');
  // Empties the array in place, because the analytics callback keeps pushing to this same one. The
  // records of the failed loads would otherwise come first.
  records.length = 0;
  if (failed) fireEvent.click(failed);
  // Only the pressed widget loads again, so exactly one text matches, as `findByText` requires.
  await screen.findByText('Priya Raman of 20');
  expect(records).toMatchObject([{ eventAction: 'initializeRetry' }, { eventAction: 'initialize' }]);
});

test('a group session comes with its expert', async () => {
  await openCloud();
  render(<Widget groupSessionIdFilter="session-ask-priya" />);
  // The count is 0 because the session's expert goes into the later list, yet is still the
  // selected one.
  await screen.findByText('Priya Raman of 0');
});

test('the late response to an older search does not replace the newer result', async () => {
  const cloud = await openCloud();
  const state = { ...getInitialState({ account: lakesideCoaches }), expertiseSourceData: null };
  const category = { id: 'languages', label: '', skills: [{ id: 'es', tag: 'language:es', label: '' }] };
  // Everything but `skillCategories` is the same value as in `state`, so the changed skills alone
  // start the second search.
  const spanish = { ...state, skillCategories: makeSelectable([category], () => true) };
  const dispatch = jest.fn();
  // Holds back the answer to the first search until `respond` is called, after the second has
  // delivered.
  const respond = cloud.hold(undefined);
  const { rerender } = renderHook((widgetState) => useExpertiseSources({ widgetState, dispatch }), {
    initialProps: state,
  });
  rerender(spanish);
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  respond();
  await settled();
  // One inner list means one dispatch: the Spanish search delivered its single expert, and the
  // older response, although it arrived last, was dropped.
  const names = dispatch.mock.calls.map(([{ data }]) => data.availableSources.map(({ id }: { id: string }) => id));
  expect(names).toEqual([['expert-ruben']]);
});
