/*
 * Runs `useCreateAttachment` against a fake cloud and a fake file transfer. The tests compare
 * three things: what was sent, what the cloud stored, and what the hook returned for the mutation
 * and its optimistic response. `open` prepares the hook with documents enabled, and
 * `uploadResponses` lets a test replace the answer to its next transfer.
 */
import { screen, waitFor } from '@testing-library/react';
import { APIConfig } from '@/core/config';
import { SessionEndedError } from '@/core/errors';
import { overrideFeature } from '@/core/features';
import { sentFiles, uploadResponses } from '@/platform/media/upload.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { openHook } from '@/testing';
import { uploadFileType } from './fileTypes';
import { type AttachmentRequest, useCreateAttachment } from './useCreateAttachment';

const parent = { parentType: 'CIRCLE', parentId: 'circle-lakeside' } as const;
const photo = { ...parent, type: 'IMAGE', subType: 's3', attachmentSource: 'file:///a/lake.png' } as const;
const video = { ...parent, type: 'VIDEO', subType: 'cloudflare', attachmentSource: 'file:///a/walk.MOV' } as const;
/**
 * TXT is not a known file type and `text/plain` is neither image nor video, so this file is
 * uploaded only as a document, and only while the feature is on.
 */
const document = {
  ...parent,
  type: 'PDF',
  subType: 'filestack',
  attachmentSource: 'file:///a/plan.txt',
  fileName: 'plan.txt',
  mimeType: 'text/plain',
} as const;

const uploading = /Your post will appear/;
const uploaded = 'Upload successful!';

async function open() {
  // Jest's mock of `Animated` warns about every toast that closes itself.
  jest.spyOn(console, 'warn').mockImplementation();
  const { result, cloud } = await openHook(useCreateAttachment);
  // The flag can be set after the hook has rendered, because it is read at each upload.
  await overrideFeature('documentAttachment', true);
  return { cloud, create: (request: AttachmentRequest) => result.current(request) };
}

// The first row shows that a known extension beats the MIME type: JPEG wins over `video/mp4`. In
// the second, WEBM is unknown, so the MIME type gives MP4 before the document fallback is reached.
// The last has nothing after its dot, so it gets no type even with documents enabled.
test.each([
  ['a.b/photo.JpEg', 'video/mp4', false, 'JPEG'],
  ['clip.webm', 'video/webm', true, 'MP4'],
  ['photo.webp', 'image/webp', false, 'JPG'],
  ['plan.docx', 'application/msword', true, 'PDF'],
  ['plan.docx', 'application/msword', false, undefined],
  ['plan.', undefined, true, undefined],
])('%s (%s, documents enabled: %s) is uploaded as %s', (url, mimeType, hasDocuments, fileType) => {
  expect(uploadFileType(url, mimeType, hasDocuments)).toBe(fileType);
});

test.each([
  ['a photo', photo, { method: 'PUT', body: { contentType: 'image/jpeg' } }],
  ['a video', video, { method: 'POST', body: { formField: 'file' } }],
  ['a document', document, { method: 'POST', body: { contentType: 'text/plain' } }],
])('%s is stored under the id that the post gets', async (_, request, transfer) => {
  const { cloud, create } = await open();
  const { attachmentsV2, optimisticAttachmentsV2 } = await create(request);

  expect(sentFiles).toMatchObject([transfer]);
  expect(attachmentsV2).toMatchObject([{ type: request.type, subType: request.subType }]);
  const id = attachmentsV2[0]?.externalId ?? '';
  // Looking the file up by the returned id proves that the post refers to this very upload, not
  // just to some id.
  expect(String(cloud.data.uploads.read(id))).toBe(request.attachmentSource);
  // The optimistic node shows the local file, so the post has something to display before the
  // server's URL is known.
  expect(optimisticAttachmentsV2.edges).toMatchObject([{ node: { id, url: request.attachmentSource } }]);
  await screen.findByText(uploaded);
});

test.each([
  ['a refused photo', photo, { status: 403, text: '' }],
  ['a lost connection', video, 'none'],
  ['a document response that is not JSON', document, { status: 200, text: '<html>' }],
  ['a document response without a handle', document, { status: 200, text: '{"url":"https://files.example/"}' }],
] as const)('%s rejects, and the next try has one attachment', async (_, request, response) => {
  const { create } = await open();
  // The queued answer serves one transfer only, so the second try below gets the normal one.
  uploadResponses.push(response);
  await expect(create(request)).rejects.toThrow('Something went wrong with the file upload');
  await waitFor(() => expect(screen.queryByText(uploading)).toBeNull());
  expect(screen.queryByText(uploaded)).toBeNull();
  // The exact list shows that the network log was switched off once and switched on again although
  // the upload failed.
  expect(callsTo('monitoring', 'setNetworkLoggerEnabled')).toEqual([[false], [true]]);
  // One attachment, not two: a failed try leaves nothing behind in the hook.
  expect((await create(request)).attachmentsV2).toHaveLength(1);
});

test('the upload URL is requested for the conversation, or else for the parent', async () => {
  const { cloud, create } = await open();
  // `photo` still brings its circle's `parentId`, so this also shows that the list of users takes
  // precedence over it.
  await create({ ...photo, parentType: 'PM_GROUP', userIds: [cloud.signIn().userId, 'priya'] });
  expect(cloud.requests('PrivatePostFileUploadUrlInput')).toHaveLength(1);
  await expect(create({ ...photo, parentId: undefined })).rejects.toThrow('No fileUploadUrlsData produced');
});

test('an upload that outlasts the session rejects, so that its post is not sent', async () => {
  const { cloud, create } = await open();
  cloud.mode('slow', { match: /\/files\/upload/ });
  const created = create(photo);
  await screen.findByText(uploading);
  // The session may close only once the transfer is under way. Otherwise the request for the
  // upload URL could be what fails.
  await waitFor(() => expect(sentFiles).toHaveLength(1));
  cloud.closeSession();
  await expect(created).rejects.toThrow(SessionEndedError);
});

test('nothing is uploaded for an event, an incomplete request, or a document without a storage', async () => {
  const { create } = await open();
  const event = await create({ type: 'EVENT', externalId: 'session-1' });
  expect(event.attachmentsV2).toEqual([{ type: 'EVENT', externalId: 'session-1', subType: 'tovrik-group-session' }]);
  // The id is a UUID of 36 characters, a hyphen and the session's id, so two optimistic posts
  // about one session stay apart in the cache.
  expect(event.optimisticAttachmentsV2.edges).toMatchObject([
    { node: { id: expect.stringMatching(/^.{36}-session-1$/), url: null } },
  ]);

  expect((await create({ ...photo, subType: undefined })).attachmentsV2).toEqual([]);

  jest.replaceProperty(APIConfig, 'filestackConfig', undefined);
  // The attachment is still listed, but with an empty id, and the check at the end confirms that
  // no success toast appeared for it.
  expect((await create(document)).attachmentsV2).toMatchObject([{ externalId: '' }]);

  await overrideFeature('documentAttachment', false);
  // With the feature off, `plan.txt` has no file type at all, so the upload is refused before the
  // storage is even considered.
  await expect(create(document)).rejects.toThrow('Invalid attachmentSource provided');
  expect(sentFiles).toEqual([]);
  expect(screen.queryByText(uploaded)).toBeNull();
});
