/*
 * Opens the editor by itself and checks which texts Save accepts, what the callback receives and
 * that the screen closes afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { currentRouteName, openScreens, passTapGuard } from '@/testing';
import { CircleDescriptionRouteMap } from '../../routeMaps';
import { circleDescriptionRoute } from '../../routes';

test('a description is saved as typed, if it has 1 to 500 characters without the spaces around it', async () => {
  const onSave = jest.fn();
  passTapGuard();
  await openScreens([CircleDescriptionRouteMap], circleDescriptionRoute({ description: 'Tea', onSave }));
  const type = async (value: string) => {
    fireEvent.change(await screen.findByRole('textbox', { name: 'Describe your Circle' }), { target: { value } });
    fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  };
  await type('  ');
  await type('a'.repeat(501));
  expect(onSave).not.toHaveBeenCalled();
  // 501 characters as typed, but 500 once trimmed, so this one passes. The callback still gets the
  // trailing space, because the screen trims only to count.
  const text = `${'a'.repeat(500)} `;
  await type(text);
  expect(onSave.mock.calls).toEqual([[text]]);
  await waitFor(() => expect(currentRouteName()).toBe('app'));
});
