/*
 * Renders attachments the way a post does and checks which of them react to a press and which show
 * an upload spinner. Each table row feeds one attachment through the same steps: render, press,
 * then compare the recorded calls and the spinner with the expected flags. Two separate tests
 * cover events and the image placeholder.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { AttachmentV2 } from './attachmentTypes';
import { LoadingImage } from './LoadingImage';
import { PostAttachments } from './PostAttachments';

/**
 * Mirrors the AuthSource contract: an empty or missing URL gives undefined instead of a source
 * without an address.
 */
const authSource = (uri?: string | null) => (uri ? { uri, headers: { Authorization: 'x' } } : undefined);
const picture: AttachmentV2 = { id: '1', type: 'IMAGE', url: 'https://a.example/1', thumbnails: [] };
const document: AttachmentV2 = { ...picture, type: 'PDF', fileName: 'Plan.pdf' };

// A press during PROCESSING still opens the document, while UPLOADING and ERROR block it. Only the
// upload row expects a spinner; the other rows fall back to `spins = false`.
test.each<[string, string | AttachmentV2, { opens: boolean; spins?: boolean }]>([
  ['a URL', 'https://a.example/1', { opens: true }],
  ['a picture', picture, { opens: true }],
  ['a document being processed', { ...document, status: 'PROCESSING' }, { opens: true }],
  ['a document being uploaded', { ...document, status: 'UPLOADING' }, { opens: false, spins: true }],
  ['one that failed', { ...picture, status: 'ERROR' }, { opens: false }],
])('%s', (_, attachment, { opens, spins = false }) => {
  const openAttachment = jest.fn();
  render(<PostAttachments attachments={[attachment, picture]} {...{ authSource, openAttachment }} />);
  // getByLabelText throws when several elements match, so this also proves that two attachments
  // yield a single element with this label.
  fireEvent.click(screen.getByLabelText('Open attachment'));
  // The handler must get the attachment exactly as it was passed in, whether a string or an
  // object, together with its index 0.
  expect(openAttachment.mock.calls).toEqual(opens ? [[attachment, 0]] : []);
  expect(screen.queryByTestId('uploading-activity-indicator') !== null).toBe(spins);
});

test('events are left to the host', () => {
  const event: AttachmentV2 = { ...picture, type: 'EVENT' };
  const { container } = render(
    <PostAttachments attachments={[event]} authSource={authSource} openAttachment={() => {}} />,
  );
  expect(container.innerHTML).toBe('');
});

test('an image is a placeholder until it has a source and has loaded', () => {
  const source = { uri: 'https://a.example/1' };
  const { rerender } = render(<LoadingImage source={source} loading />);
  expect(screen.getByTestId('loading-image-place-holder')).toBeTruthy();
  rerender(<LoadingImage />);
  expect(screen.getByTestId('loading-image-place-holder')).toBeTruthy();
  rerender(<LoadingImage source={source} />);
  expect(screen.getByTestId('loading-image-image')).toBeTruthy();
});
