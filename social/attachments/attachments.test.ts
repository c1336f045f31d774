/*
 * Tests how a post's attachments are sorted for display, turned into an attachment for editing,
 * and saved as files. `postWith` builds the posts from plain URLs for version 1 and partial nodes
 * for version 2, so a case names just the fields that it depends on. The download tests read their
 * results from the fake's list and from the recorded calls to the crash reporter.
 */
import { downloads } from '@/platform/media/download.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import type { Post_AttachmentV2Fragment } from '../queries/posts.generated';
import { createOptimisticPost } from '../sending/optimisticPost';
import { downloadDocument } from './documents';
import { editableAttachment } from './editableAttachment';
import { splitAttachments } from './postAttachments';

type Node = Partial<Post_AttachmentV2Fragment>;

/**
 * `...node` comes last, so that a case's values replace the nulls. Nodes share the id `file`
 * unless a case gives another, so don't use these posts to test anything that tells attachments
 * apart by id.
 */
const postWith = (attachments: string[], ...nodes: Node[]) =>
  createOptimisticPost({
    attachments,
    attachmentsV2: {
      __typename: 'AttachmentConnection',
      edges: nodes.map((node) => ({
        __typename: 'AttachmentEdge',
        node: {
          __typename: 'Attachment',
          id: 'file',
          account: null,
          authorId: null,
          externalId: null,
          parentId: null,
          parentType: null,
          rootParentId: null,
          subType: null,
          thumbnails: null,
          type: null,
          url: null,
          fileName: null,
          status: null,
          originalUrl: null,
          ...node,
        },
      })),
    },
    author: null,
    message: '',
    parentId: null,
    status: 'READY',
  });

const image = { type: 'IMAGE', url: 'lake.jpg' } as const;
const pdf = { type: 'PDF', url: 'viewer', fileName: 'Route.pdf' } as const;
/**
 * The `subType` makes this event a session: the same node with `other` can't be edited. Its
 * `externalId` comes back as `tovrikSessionId`.
 */
const session = { type: 'EVENT', subType: 'tovrik-group-session', externalId: 'yoga' } as const;

// The order of the nodes differs on purpose in the last two rows: with the image ahead of the PDF
// the image is expected, and with the PDF first the document. `toMatchObject` ignores keys that
// aren't listed, so neither row says what happens to the other file.
test.each([
  ['version 1 without version 2', postWith(['old.jpg']), { events: [], media: 'old.jpg' }],
  ['version 2 instead of version 1', postWith(['old.jpg'], session), { events: [session], media: undefined }],
  ['a session and an image', postWith([], session, image, pdf), { events: [session], media: image }],
  ['a document', postWith([], pdf, image), { events: [], document: pdf }],
])('a post shows %s', (_, post, expected) => {
  expect(splitAttachments(post)).toMatchObject(expected);
});

// Version 1 has nothing but a URL, so type and `subType` must follow from it: `/video/1` gives a
// Cloudflare video and `old.jpg` an S3 image. In the third row both versions are present, and
// version 2 wins.
test.each([
  ['an old image', postWith(['old.jpg']), { type: 'IMAGE', url: 'old.jpg', subType: 's3' }],
  ['an old video', postWith(['/video/1']), { type: 'VIDEO', url: '/video/1', subType: 'cloudflare' }],
  ['a document', postWith(['old.jpg'], pdf), { ...pdf, subType: 'filestack' }],
  ['a session', postWith([], session), { type: 'EVENT', tovrikSessionId: 'yoga' }],
  ['another event', postWith([], { ...session, subType: 'other' }), undefined],
  ['an image without a URL', postWith([], { type: 'IMAGE' }), undefined],
])('editing a post with %s', (_, post, expected) => {
  expect(editableAttachment(post)).toEqual(expected);
});

// Only the part after the last slash or backslash may remain, so that a name can't choose the
// folder. `files/..` leaves `..`, which is nothing but dots and becomes `document`, as an empty
// name does.
test.each([
  ['../../shared_prefs/keys.xml', 'keys.xml'],
  ['C:\\Users\\Route.pdf', 'Route.pdf'],
  ['files/..', 'document'],
  ['', 'document'],
])('a document named "%s" is saved as "%s"', async (filename, fileName) => {
  await downloadDocument({ url: 'https://example.org/1', filename });
  // Compares the whole list, so it must be empty when a case starts.
  expect(downloads).toEqual([{ url: 'https://example.org/1', fileName }]);
});

// An empty string, a bare path and a `file:` URL all lack a web protocol. The calls are awaited
// without a catch, so a rejection would fail the test too.
test.each(['', '/', 'file:///data/tokens'])('a document at "%s" is reported instead of saved', async (url) => {
  await downloadDocument({ url, filename: 'Route.pdf' });
  expect(downloads).toEqual([]);
  expect(callsTo('crashReporter', 'notify')).toHaveLength(1);
});
