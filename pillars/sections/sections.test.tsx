/*
 * Checks the selectable row and the coaches' section through the roles and texts that a user
 * meets. The first test renders the row directly, while the other two open the section against a
 * simulated cloud and change its replies or accounts. Where a section should be missing, they
 * first wait for a sign that loading has got far enough, because a missing text alone proves
 * little.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { CoachCategory } from '@/common/theme';
import { useCoachingFeaturesEnabled } from '@/marketplace';
import { openCloud, openComponent } from '@/testing';
// Compiled here, because a first compilation can take longer than a test waits.
import './ConnectContent';
import { ConnectSection } from './ConnectSection';
import { ListItemInfo } from './ListItemInfo';

test('a selected row is deselected only where that is possible', () => {
  const [onSelect, onDeselect] = [jest.fn(), jest.fn()];
  const row = { title: 'Swimming', isSelected: true, isExpanded: true, infoText: 'Spares the joints.', onSelect };
  const view = render(<ListItemInfo {...row} />);
  expect(screen.getByText('Spares the joints.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: 'Swimming', checked: true }));
  view.rerender(<ListItemInfo {...row} onDeselect={onDeselect} />);
  fireEvent.click(screen.getByRole('radio'));
  // Without `onDeselect` a press on the selected row calls `onSelect` again; with it the press
  // goes there instead. The mocks count across both clicks, so `[1, 1]` shows that no press
  // reached both.
  expect([onSelect, onDeselect].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

const coaches = <ConnectSection category={CoachCategory.Activity} sourceScreen="Activity" subtitle="Fitness Coaches" />;

test('the coaches have a section unless they fail to load', async () => {
  const { cloud, unmount } = await openComponent(coaches);
  await screen.findByRole('button', { name: /Connect/ });
  expect(screen.getByText('CONNECT WITH')).toBeTruthy();
  unmount();

  // The same cloud is used again, with only this request failing.
  cloud.mode('500', { match: 'GetInitializationData' });
  await openComponent(coaches, { cloud });
  // The section is there until the failure arrives. Waiting for it first keeps the check for its
  // absence from passing before anything is rendered.
  await screen.findByText('Fitness Coaches');
  await waitFor(() => expect(screen.queryByText('Fitness Coaches')).toBeNull());
});

/**
 * Turns the end of loading into a text that the test can wait for.
 */
const Coaching = () => <Text>{useCoachingFeaturesEnabled().loading ? 'Loading' : 'Known'}</Text>;

test('an organisation that has turned coaching off sees no coaches', async () => {
  const cloud = await openCloud();
  // Changes all accounts, so it doesn't matter which one is signed in.
  for (const account of cloud.data.accounts.all())
    cloud.data.accounts.put({ ...account, features: ['minimizeCoachingFeatures'] });
  await openComponent(
    <>
      <Coaching />
      {coaches}
    </>,
    { cloud },
  );
  // Until the features are known, the section could be missing just because they are still
  // loading.
  await screen.findByText('Known');
  expect(screen.queryByText('Fitness Coaches')).toBeNull();
});
