/*
 * Runs the whole widget against a test cloud, whose mode makes loads fail or succeed and whose
 * recorded requests show which account the widget asked for. The tests wait for what they look
 * for, because loads and the lazily loaded booking form finish after the render or press that
 * started them. Together they cover recovery from a failed load, a group session that is gone, and
 * when a changed account may take effect.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { lakesideCoaches } from '@/cloud/seeds/experts';
import { expertAccounts } from '@/core/config';
import { openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { Connect, type ConnectProps } from './Connect';
import { WidgetVariant } from './variants';

const transparent = { variant: WidgetVariant.transparent, skipInitialQuestion: true };
const insets = { top: 0, bottom: 0, left: 0, right: 0 };
const Widget = (props: ConnectProps) => (
  <SafeAreaInsetsContext value={insets}>
    <Connect {...transparent} {...props}>
      <Text>Ask a coach</Text>
    </Connect>
  </SafeAreaInsetsContext>
);
const openDialog = () => fireEvent.click(screen.getByText('Ask a coach'));

test('a load that fails while the dialog is open can be tried again there', async () => {
  const cloud = await openCloud();
  cloud.mode('500');
  render(<Widget account={lakesideCoaches} />);
  openDialog();
  const retry = await screen.findByText('Retry');
  cloud.mode('normal');
  fireEvent.click(retry);
  await screen.findByText('Grace Halloran');
});

test('a press after a failed load opens the dialog, which loads again', async () => {
  const cloud = await openCloud();
  cloud.mode('500');
  const onInitializationEvent = jest.fn();
  render(<Widget account={lakesideCoaches} onInitializationEvent={onInitializationEvent} />);
  // The exact event matters: after a failure it carries no openDialog, and such a function would
  // make this match fail.
  await waitFor(() => expect(onInitializationEvent).toHaveBeenCalledWith({ error: expect.any(Error) }));
  // The widget renders the failure only after it has reported it.
  await settled();
  cloud.mode('normal');
  openDialog();
  await screen.findByText('Grace Halloran');
});

test('a missing group session never turns into the booking of an expert', async () => {
  await openCloud();
  render(<Widget account={expertAccounts.nutrition} groupSessionIdFilter="gone" />);
  openDialog();
  await screen.findByText('This session is no longer available.');
});

test('the host can replace the account only while the dialog is closed, and contact details at any time', async () => {
  const cloud = await openCloud();
  // A Set drops repeated requests and keeps first-seen order, so the assertions below also check
  // which account came first.
  const accounts = () => new Set(cloud.requests().map(({ headers }) => headers['norvale-account']));
  const { rerender } = render(<Widget account={lakesideCoaches} />);
  openDialog();
  const [talkNow] = await screen.findAllByText('Talk Now');
  // The open dialog froze the account in Connect, so its key stays the same and nothing remounts.
  // The name isn't part of that key, so it still reaches the mounted widget.
  rerender(<Widget account={expertAccounts.sleep} customerName="Maya" />);
  if (talkNow) fireEvent.click(talkNow);
  await screen.findByDisplayValue('Maya');
  expect([...accounts()]).toEqual([lakesideCoaches]);
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  await waitFor(() => expect([...accounts()]).toEqual([lakesideCoaches, expertAccounts.sleep]));
  expect(screen.queryByDisplayValue('Maya')).toBeNull();
});

test('a widget can load other experts after a widget inside it has gone with its dialog open', async () => {
  const cloud = await openCloud();
  const outer = (account: string, hasInner: boolean) => (
    <Connect
      {...transparent}
      account={account}
      render={() => hasInner && <Widget account={expertAccounts.nutrition} lazyLoad />}
    />
  );
  const { rerender } = render(outer(lakesideCoaches, true));
  // This text exists only in the inner widget, whose open dialog also freezes the outer widget on
  // lakesideCoaches.
  openDialog();
  await screen.findByRole('dialog');
  rerender(outer(lakesideCoaches, false));
  // The inner widget's unmount told the outer one that the dialog is gone. Without that, the outer
  // widget would stay frozen on lakesideCoaches and never ask for the sleep account.
  rerender(outer(expertAccounts.sleep, false));
  const accounts = () => cloud.requests().map(({ headers }) => headers['norvale-account']);
  await waitFor(() => expect(accounts()).toContain(expertAccounts.sleep));
});
