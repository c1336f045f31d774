/*
 * Checks that an empty link leads to the plain congratulation, with Dismiss as its only button.
 */
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { offerInvitation } from './offerInvitation';

test('without a link there is nothing to copy', () => {
  offerInvitation('');
  expect(shownDialogs).toMatchObject([{ title: 'Congrats!', texts: ['Dismiss'] }]);
});
