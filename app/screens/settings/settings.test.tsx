/*
 * Tests the settings screens against seeded cloud data: which menu rows an account or a brand
 * gets, how a failed log-out surfaces, which accounts can be selected and which profile fields
 * appear. Where a test needs altered data, it opens the cloud first, changes a record there and
 * passes that cloud on when it renders the component.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { defaultBrandConfig } from '@/app/branding';
import { SettingsRouteMap } from '@/app/routeMaps';
import type { SeedName } from '@/cloud/seeds';
import { lakeside } from '@/cloud/seeds/projects';
import { ConnectionError } from '@/core/errors';
import { getAuthUserId } from '@/core/store';
import { storage } from '@/platform/device/storage.fake';
import { authManager } from '@/platform/services/authentication';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { currentRouteName, openCloud, openComponent, openScreens } from '@/testing';
import { ProfileScreen } from './ProfileScreen';
import { SettingsScreen } from './SettingsScreen';

const help = ['Help and Tutorials', 'About Norvale'];
const end = ['Privacy Policy', 'Log Out'];
/**
 * Reads the text of the buttons in document order, so comparing the whole array checks their order
 * and the absence of others too.
 */
const rows = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

// The seeds step through the cases for the number of accounts: none, one, and more than one. In
// the last case the additional row carries the active account's name.
test.each<[SeedName, string[]]>([
  ['noResearchAccount', ['Profile', ...help, ...end]],
  ['demo', ['Profile', 'Sync Data', ...help, ...end]],
  ['twoProjects', ['Profile', 'Sync Data', ...help, 'Lakeside Health Research', ...end]],
])('the rows of the settings: %s', async (seed, expected) => {
  await openComponent(<SettingsScreen />, { seed });
  expect(rows()).toEqual(expected);
});

test('a brand can hide the help', async () => {
  const cloud = await openCloud();
  const project = cloud.data.projects.get(lakeside.projectId);
  if (!project?.appConfig) throw new Error('The project has no configuration');
  const brand = { id: defaultBrandConfig.brand.id, settingsShowHelp: false, settingsShowAbout: false };
  // The spreads keep the rest of the project and its configuration; just the brand is replaced,
  // and this has to happen before the screen renders.
  cloud.data.projects.put({ ...project, appConfig: { ...project.appConfig, brand } });
  await openComponent(<SettingsScreen />, { cloud });
  expect(rows()).toEqual(['Profile', 'Sync Data', ...end]);
});

test('a failed log-out shows an error', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(authManager, 'signOut').mockRejectedValueOnce(new ConnectionError());
  await openComponent(<SettingsScreen />);
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Log Out' })));
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Network Error' }]));
});

test('an account in which the user is not a patient cannot be selected', async () => {
  await openScreens([SettingsRouteMap], ['AccountSelection'], { seed: 'accountWithoutPatient' });
  // This account has no patient mapping, so its button is disabled and the click must leave the
  // route as it is. The second click shows that the list does respond for an account that has one.
  await act(async () => fireEvent.click(screen.getByTestId('select-account-harbor')));
  expect(currentRouteName()).toBe('AccountSelection');
  await act(async () => fireEvent.click(screen.getByTestId('select-account-lakeside')));
  expect(currentRouteName()).toBe('app');
  expect(await storage.getItem('selectedAccountId')).toBe('lakeside');
});

test('the profile shows only the fields that have a value', async () => {
  const cloud = await openCloud();
  const person = cloud.data.people.get(getAuthUserId());
  if (!person) throw new Error('Nobody is signed in');
  // Empty strings are falsy, so the screen drops these two fields just as it would drop missing
  // ones.
  cloud.data.people.put({ ...person, familyName: '', email: '' });
  await openComponent(<ProfileScreen />, { cloud });
  const fields = (await screen.findAllByRole('textbox')).map((field) => field.getAttribute('aria-label'));
  expect(fields).toEqual(['Username', 'First Name']);
});
