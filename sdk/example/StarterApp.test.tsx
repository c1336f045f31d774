/*
 * Drives the complete starter app through its visible roles and texts, against a simulated server
 * whose data, failures and request log the tests control. Each test calls `openKit` before it
 * renders, because session and data must be in place for the first requests. Tests that pass a
 * `session` start signed in, and the first one goes through the login button.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { mayaId } from '@/cloud/seeds/people';
import { lakeside } from '@/cloud/seeds/projects';
import { returnToForeground } from '@/platform/device/appState.fake';
import { shownPages } from '@/platform/views/webPage.fake';
import { openKit } from '../testing/openKit';
import { StarterApp } from './StarterApp';

/**
 * Waits for the element first, so each press also asserts that exactly one element with this role
 * and name appears.
 */
const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, { name }));

test('the user signs in, opens a tile and signs out, and the next sign-in starts at the tiles again', async () => {
  await openKit();
  render(<StarterApp />);
  await press('button', 'Login');
  await press('button', 'Clinic Visits');
  await screen.findByRole('heading', { name: 'Clinic Visits' });
  // Exactly one page was shown, and its address is a web address.
  expect(shownPages.map(({ source }) => source.uri)).toEqual([expect.stringMatching(/^http/)]);
  await press('tab', 'Settings');
  await screen.findByText('Version 1.0.0 (1)');
  await press('button', 'Logout');
  await press('button', 'Login');
  await screen.findByRole('button', { name: 'Clinic Visits' });
  // The Settings tab holds the logout button, so its absence shows that the new session did not
  // resume there.
  expect(screen.queryByRole('button', { name: 'Logout' })).toBeNull();
});

test("changing the account closes the open page of the former one's project", async () => {
  await openKit({ session: {}, seed: 'twoProjects' });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(<StarterApp />);
  await press('button', 'Clinic Visits');
  await screen.findByRole('heading', { name: 'Clinic Visits' });
  await press('tab', 'Settings');
  await press('button', 'Lakeside Health Research');
  await press('button', 'Harbor Sleep Lab');
  await press('tab', 'Home');
  // The check below does not wait. Without this line it could pass merely because Settings still
  // covers the Home tab.
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Settings' })).toBeNull());
  expect(screen.queryByRole('heading', { name: 'Clinic Visits' })).toBeNull();
});

test('a tile opens nothing but web pages', async () => {
  const { cloud } = await openKit({ session: {} });
  const project = cloud.data.projects.get(lakeside.projectId);
  const tile = { id: 'dialer', title: 'Dialer', icon: '', source: { url: 'intent://dialer' }, callbackUrls: [] };
  const appConfig = { homeTab: { tiles: [], appTiles: [tile] }, wearables: [], brand: { id: '' } };
  // Stored before the render, so that the first read of the app config already returns this tile.
  if (project) cloud.data.projects.put({ ...project, appConfig });
  render(<StarterApp />);
  await press('button', 'Dialer');
  // The screen does open and sets its title, but it renders no web page for a URL of another
  // scheme.
  await screen.findByRole('heading', { name: 'Dialer' });
  expect(shownPages).toEqual([]);
});

test('what could not be loaded leaves the tiles empty and the profile waiting until the user returns', async () => {
  const { cloud } = await openKit({ session: {} });
  cloud.mode('500', { match: /app-config|user/ });
  render(<StarterApp />);
  await waitFor(() => expect(cloud.requests('app-config')[0]?.status).toBe(500));
  await screen.findByTestId('home-screen');
  await press('tab', 'Settings');
  await press('button', 'Profile');
  await screen.findByText('Waiting on user data');
  cloud.mode('normal');
  // Empties the request log, so that the count at the end covers only what the return to the
  // foreground sets off.
  cloud.clear();
  act(returnToForeground);
  await screen.findByText('Last Name: Lindqvist');
  await press('tab', 'Home');
  await screen.findByRole('button', { name: 'Clinic Visits' });
  // Both the tiles and the profile have appeared by now, so two requests leave room for one read
  // of each and no repeats.
  expect(cloud.requests()).toHaveLength(2);
});

test('the profile leaves out what is empty', async () => {
  const { cloud } = await openKit({ session: {} });
  const person = cloud.data.people.get(mayaId);
  // An empty string, not a missing name: the label must disappear along with the value.
  if (person) cloud.data.people.put({ ...person, givenName: '' });
  render(<StarterApp />);
  await press('tab', 'Settings');
  await press('button', 'Profile');
  await screen.findByText('Last Name: Lindqvist');
  expect(screen.queryByText(/First Name/)).toBeNull();
});
