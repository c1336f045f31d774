/*
 * Runs the post mutations, uploads and reactions against a test cloud, over GraphQL and plain
 * HTTP. Each test gets a fresh cloud, so changes to its data don't leak into the next one. A
 * refused request comes back from `run` as the error's text, which is why refusals are compared
 * with strings and successes with objects. Some tests write to `cloud.data` directly to reach
 * states such as a block, a ban or a finished scan.
 */
import axios from 'axios';
import type { AttachmentInput, FileType, NewPost } from '@/graphql/schemaTypes.generated';
import { mayaId } from '../seeds/people';
import { runGraphql, startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
beforeEach(async () => {
  cloud = await startCloud();
});
afterEach(() => cloud.close());

/**
 * Axios normally rejects on an error status; accepting them all lets a test compare a 403 like any
 * other result.
 */
const http = axios.create({ validateStatus: () => true });

const run = (query: string, variables = {}, user?: string) => runGraphql(cloud, query, variables, user);

const place = { parentId: 'circle-lakeside', parentType: 'CIRCLE' };
const shown = '... on ActivePost { id status attachmentsV2 { edges { node { url originalUrl } } } }';

const uploadUrl = (fileType: FileType) =>
  run('mutation ($input: FileUploadUrlInput!) { fileUploadUrl(input: $input) { id fileLocation { uploadUrl } } }', {
    input: { ...place, fileType },
  });

const createPost = (post: Partial<NewPost>, user?: string) =>
  run(
    `mutation ($post: NewPost!) { createPost(input: {post: $post}) { post { ${shown} } } }`,
    { post: { ...place, ...post } },
    user,
  );

test('somebody whom the recipient has blocked can neither write to them nor rewrite an old message', async () => {
  const write =
    'mutation { createPrivatePost(input: {userIds: ["demo", "elena"], post: {message: "Old"}}) { post { id } } }';
  // The first message has to go through before the block is set, so that there is an old one to
  // edit afterwards.
  const { id } = (await run(write)).post;
  const elena = cloud.data.people.get('elena');
  if (elena) cloud.data.people.put({ ...elena, blocked: [mayaId] });
  const refusal = 'This person takes no messages';
  // The edit below must fail in the same way as a new message, because both pass through the check
  // on the conversation.
  expect(await run(write)).toBe(refusal);
  expect(await run(`mutation { updatePostMessage(input: {id: "${id}", newMessage: "New"}) { post { id } } }`)).toBe(
    refusal,
  );
});

test('an upload URL works once, and only its user can attach the file', async () => {
  const { id: externalId, fileLocation } = await uploadUrl('PNG');
  const attachmentsV2: AttachmentInput[] = [{ type: 'IMAGE', subType: 's3', externalId }];
  // An URL that was offered but not yet used doesn't count as an upload, so attaching it fails
  // until the PUT below.
  expect(await createPost({ attachmentsV2 })).toBe('There is no such upload');
  expect((await http.put(fileLocation.uploadUrl, 'picture')).status).toBe(200);
  expect((await http.put(fileLocation.uploadUrl, 'another')).status).toBe(403);
  // Another user gets the same answer as for an upload that doesn't exist.
  expect(await createPost({ attachmentsV2 }, 'jonas')).toBe('There is no such upload');

  const { post } = await createPost({ attachmentsV2 });
  expect(post.status).toBe('READY');
  expect((await http.get(post.attachmentsV2.edges[0].node.url)).data).toBe('picture');
});

test('a video is taken from the form field "file"', async () => {
  const { id, fileLocation } = await uploadUrl('MP4');
  const form = new FormData();
  // The content holds the same line break that separates the parts of a multipart body, so a
  // parser that splits on it would cut the file short.
  form.append('file', new Blob(['two\r\nlines'], { type: 'video/mp4' }), 'walk.mp4');
  await http.post(fileLocation.uploadUrl, form);
  const { data, headers } = await http.get(`${cloud.origin}/v1/files/${id}`);
  expect([data, headers['content-type']]).toEqual(['two\r\nlines', 'video/mp4']);
});

test.each([
  ['notes.pdf', 'application/pdf', 'READY', 'application/pdf'],
  ['virus.html', 'text/html', 'ERROR', 'application/octet-stream'],
])('the document %s (%s) turns %s after its scan and is served as %s', async (fileName, type, status, servedAs) => {
  const { fileLocation } = await uploadUrl('PDF');
  const { data } = await http.post(fileLocation.uploadUrl, 'content', { headers: { 'Content-Type': type } });
  // The external id is the last segment of the URL that the upload returns, not the id from
  // `fileUploadUrl`.
  const externalId = data.url.split('/').at(-1);
  const { post } = await createPost({ attachmentsV2: [{ type: 'PDF', subType: 'filestack', externalId, fileName }] });
  expect(post.status).toBe('PROCESSING');

  const stored = cloud.data.posts.get(post.id);
  // Setting the scan time back to the creation time ends the scan at once, without the test having
  // to wait.
  if (stored) cloud.data.posts.put({ ...stored, scannedAt: stored.createdAt });
  expect((await run(`{ post(id: "${post.id}") { ${shown} } }`)).status).toBe(status);
  // The refused HTML file is still served, but as a plain byte stream, so a browser doesn't render
  // it as a page.
  expect((await http.get(post.attachmentsV2.edges[0].node.originalUrl)).headers['content-type']).toBe(servedAs);
});

test('a harmful link, any link where the circle allows none, and a banned user are refused', async () => {
  expect(await createPost({ message: 'See https://malware.example/prize' })).toBe('Unsafe link');
  const circle = cloud.data.circles.get(place.parentId);
  const userSettings = { topLevelPost: true, includeLinks: false };
  // Top-level posts stay allowed, so the refusal below can come from the link setting alone.
  if (circle) cloud.data.circles.put({ ...circle, forumSettings: { userSettings } });
  // This host is harmless and has no scheme in front, yet it counts as a link. The plain text
  // after it shows that posting itself still works.
  expect(await createPost({ message: 'See www.example.org' })).toBe('Unsafe link');
  expect(await createPost({ message: 'Slept well' })).toHaveProperty('post');
  const maya = cloud.data.people.get(mayaId);
  if (maya) cloud.data.people.put({ ...maya, banned: true });
  expect(await createPost({ message: 'Hello' })).toBe('User Banned');
});

test('a text may be as long as the composer lets it be', async () => {
  // The bold first line and its line break take 26 characters, so the message has 1226 in all, of
  // which 1200 count. Without such a line, 1201 are one too many.
  const { post } = await createPost({ message: `**I fasted for 16 hours**\n${'a'.repeat(1200)}` });
  expect(await createPost({ message: 'a'.repeat(1201) })).toBe('This text is too long');
  // Comments have a lower limit than top-level posts: 650 passes and 651 doesn't. Private messages
  // share it, as the end of the test shows.
  const comment: Partial<NewPost> = { parentId: post.id, parentType: 'POST' };
  expect(await createPost({ ...comment, message: 'a'.repeat(651) })).toBe('This text is too long');
  const reply = (await createPost({ ...comment, message: 'a'.repeat(650) })).post;

  const edit = (id: string, newMessage: string) =>
    run('mutation ($input: UpdatePostMessageInput!) { updatePostMessage(input: $input) { post { id } } }', {
      input: { id, newMessage },
    });
  expect(await edit(reply.id, 'a'.repeat(651))).toBe('This text is too long');
  // Editing applies the limit of the post's own kind, so 1200 characters are fine here though the
  // comment above was refused at 651.
  expect(await edit(post.id, 'a'.repeat(1200))).toEqual({ post: { id: post.id } });

  const input = { userIds: [mayaId, 'priya'], post: { message: 'a'.repeat(651) } };
  const send = 'mutation ($input: CreatePrivatePostInput!) { createPrivatePost(input: $input) { post { id } } }';
  expect(await run(send, { input })).toBe('This text is too long');
});

test('the author can delete a system post, but not edit it', async () => {
  const edit = 'mutation { updatePostMessage(input: {id: "post-winners", newMessage: "Me"}) { post { id } } }';
  const remove = 'mutation { deletePost(input: {id: "post-winners"}) { post { status } } }';
  expect(await run(edit, {}, 'priya')).toBe('This post cannot be edited');
  // The default user isn't the author, so the deletion fails before Priya's succeeds.
  expect(await run(remove)).toBe('Only the author can change a post');
  expect(await run(remove, {}, 'priya')).toEqual({ post: { status: 'DELETED' } });
});

test('a deleted post or comment takes no more replies', async () => {
  const [comment] = cloud.data.posts.where({ parentId: 'post-favourites', authorId: mayaId });
  // Replies to the comment, not to the top-level post, so that the second round below tests a
  // deletion further up the thread.
  const answer = () => createPost({ parentId: comment?.id, parentType: 'POST', message: 'Me too' }, 'jonas');
  expect(await answer()).toMatchObject({ post: { status: 'READY' } });
  for (const [id, refusal] of [
    [comment?.id, 'This comment has been deleted.'],
    ['post-favourites', 'This post no longer exists. It may have been removed by the author.'],
  ]) {
    await run(`mutation { deletePost(input: {id: "${id}"}) { post { status } } }`);
    expect(await answer()).toBe(refusal);
    // Puts back the comment as it was before its deletion. Otherwise the second round would have
    // two deleted posts in the thread.
    if (comment) cloud.data.posts.put(comment);
  }
});

test('only an emoji is a reaction, and repeating one notifies the author once', async () => {
  const react = (type: string) =>
    run('mutation ($input: CreateReactionInput!) { createReaction(input: $input) { reaction { type } } }', {
      input: { postId: 'post-picture', type },
    });
  // An empty text, a sentence and two emoji in a row all fail, since a type has to be exactly one
  // emoji or a named picture.
  for (const type of ['', 'Buy at spam.example', '🎉🎉']) expect(await react(type)).toBe('There is no such emoji');
  // The first type is one visible emoji made of several code points, and the second is a named
  // picture.
  for (const type of ['👩‍🌾', 'partyparrot', 'partyparrot']) expect(await react(type)).toEqual({ reaction: { type } });
  // Two different types were accepted, which makes two notifications; the repeated one and the
  // refused ones add none.
  expect(cloud.data.notifications.where({ userId: 'elena' })).toHaveLength(2);
});
