/*
 * Takes the topic picker from two stored topics to the saved result, and checks the options, the
 * limit and the order on the way.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { FieldSelectRouteMap } from '@/common/fields';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { currentRouteName, openScreens } from '@/testing';
import { circleFocusRoute } from './circleFocusRoute';

test('a circle has up to three topics, in the order in which they were chosen', async () => {
  const onSave = jest.fn();
  await openScreens([FieldSelectRouteMap], circleFocusRoute({ value: ['SLEEP', 'KETO'], onSave, onClear() {} }));
  const options = await screen.findAllByRole('checkbox');
  expect([options.length, options[0]?.textContent, options.at(-1)?.textContent]).toEqual([
    16,
    'General Fasting',
    'Scientific Research',
  ]);
  // OMAD is the third topic after the two stored ones and is accepted. Cancer would be the fourth,
  // so it brings up the dialog and is missing from the saved list.
  fireEvent.click(screen.getByText('OMAD'));
  fireEvent.click(screen.getByText('Cancer'));
  expect(shownDialogs.map(({ title }) => title)).toEqual([expect.stringMatching(/^3 topics is the maximum/)]);
  fireEvent.click(screen.getByLabelText('Save Circle Focus'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  expect(onSave.mock.calls).toEqual([[['SLEEP', 'KETO', 'OMAD']]]);
});
