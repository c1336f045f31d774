/*
 * Runs the pre-call steps against fakes for the web view, its storage and opened links, once as a
 * phone and once as a browser. Each test renders through `openSteps`, clicks titles, and then
 * reads what the fakes recorded. The phone test is one long sequence whose storages carry over
 * from visit to visit, so its blocks can't be reordered.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Platform } from 'react-native';
import { openedLinks } from '@/platform/device/links.fake';
import { shownPages, siteStorage } from '@/platform/views/webPage.fake';
import { defaultWidgetContext, WidgetContext } from '../../widget/display';
import { ConversationType, getInitialState, type PreCallStep } from '../../widget/state';
import { PreCallSteps } from './PreCallSteps';

/**
 * The context holds one session source, for the host ours.example, so `data` can be called only
 * for links on that host. The returned mock shows whether the button at the bottom let the user go
 * on.
 */
function openSteps(preCallSteps: PreCallStep[], data: () => Promise<Record<string, string>>) {
  const goToNextStep = jest.fn();
  const widgetState = {
    ...getInitialState({ account: 'a', conversationTypes: [ConversationType.scheduleVideo] }),
    expertiseSourceData: null,
    preCallSteps,
  };
  render(
    <WidgetContext value={{ ...defaultWidgetContext, nativePreCallData: [{ url: 'https://ours.example', data }] }}>
      <PreCallSteps widgetState={widgetState} goToNextStep={goToNextStep} />
    </WidgetContext>,
  );
  return goToNextStep;
}

const open = (title: string) => fireEvent.click(screen.getByText(title));
const next = () => fireEvent.click(screen.getByText('Schedule Now'));

// Also puts back `Platform.OS`, which the first test replaces. The second test needs the platform
// to be the web again.
afterEach(() => jest.restoreAllMocks());

test('on a phone, only the page of our own web app gets the session, and only once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // The quotes, backslash and newline show that the value survives being written into the script
  // as a string literal.
  const session = JSON.stringify({ token: `a'b"c\\d\n` });
  // Only the first item may reach the page: `not_plain` fails the key pattern because of its
  // underscore. Hence the length of 1 after the first visit.
  const data = jest.fn(async () => ({ '@@our/session': session, not_plain: 'x', empty: '' }));
  const url = 'https://ours.example/prepare';
  const goToNextStep = openSteps(
    [
      { title: 'Ours', link: url, frameable: false },
      { title: 'Foreign', link: 'https://foreign.example/', frameable: false },
      { title: 'Not a page', link: 'javascript:alert(1)', frameable: false },
    ],
    data,
  );
  open('Ours');
  await waitFor(() => expect(shownPages).toHaveLength(1));
  // `tab` is the session storage for all the visits, so the mark that the first load leaves there
  // is still found by the later ones.
  const [ours, foreign, tab] = [siteStorage(), siteStorage(), siteStorage()];
  for (const storage of [ours, foreign]) storage.setItem('earlier', 'item');
  const visit = (url: string, localStorage: Storage) =>
    act(() => shownPages[0]?.visit({ url, localStorage, sessionStorage: tab }));

  visit(url, ours);
  expect([ours.length, ours.getItem('@@our/session')]).toEqual([1, session]);
  visit('https://foreign.example/redirect', foreign);
  expect([foreign.length, foreign.getItem('earlier')]).toEqual([1, 'item']);
  // Stands for what a page saves by itself. The next load on the same host must keep it, which
  // gives 2 items: the session and the answers. A second run of the script would clear them and
  // leave 1.
  ours.setItem('answers', 'of the first page');
  visit('https://ours.example/second', ours);
  expect(ours.length).toBe(2);

  fireEvent.click(screen.getByText('Close'));
  await waitFor(() => expect(shownPages).toHaveLength(0));
  open('Foreign');
  await waitFor(() => expect(shownPages).toHaveLength(1));
  visit('https://foreign.example/', foreign);
  expect(foreign.length).toBe(1);
  // Two of the three steps have been opened, so the button is still disabled and the click does
  // nothing.
  next();
  expect(goToNextStep).not.toHaveBeenCalled();
  open('Not a page');
  await waitFor(() => {
    next();
    expect(goToNextStep).toHaveBeenCalled();
  });
  // The session was fetched once in all, for the first step. The link that is no web page counts
  // as completed but did not replace the foreign page in the drawer.
  expect([data.mock.calls.length, shownPages[0]?.source.uri]).toEqual([1, 'https://foreign.example/']);
});

test('a browser frames only the pages that allow it, and needs no session', async () => {
  const data = jest.fn();
  openSteps(
    [
      { title: 'Framed', link: 'https://ours.example/a', frameable: true },
      { title: 'In a tab', link: 'https://ours.example/b', frameable: false },
    ],
    data,
  );
  open('In a tab');
  // The exact list shows that the page that can't be framed went to `openPopUp`, and the next line
  // that the drawer stayed empty.
  await waitFor(() => expect(openedLinks).toEqual(['https://ours.example/b']));
  expect(shownPages).toEqual([]);
  open('Framed');
  await waitFor(() => expect(shownPages.map(({ source }) => source.uri)).toEqual(['https://ours.example/a']));
  expect(data).not.toHaveBeenCalled();
});
