import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { SessionEndedError } from '@/core/errors';
import { ConnectionError } from '@/platform/device/connectionError';
import { accepted, changeOnce, entryCreator, lacks, optimisticId } from '.';

type Message = { id: string; text: string; photo?: string };
const lost = () => Promise.reject(new ConnectionError());
const incomplete = (message: Message) =>
  Promise.reject(new CombinedGraphQLErrors({ data: { createMessage: message }, errors: [{ message: 'No author' }] }));

/** A server's list of messages, which can lose a request or its response. */
function conversation(...stored: Message[]) {
  const create = entryCreator<Message>();
  let count = stored.length;
  async function store(message: Omit<Message, 'id'>) {
    const entry = { id: `${++count}`, ...message };
    stored.unshift(entry);
    return entry;
  }
  const reload = jest.fn(async () => [...stored]);
  /** `deliver` simulates the connection. */
  const send = (
    message: Omit<Message, 'id'>,
    deliver: () => Promise<Message> = () => store(message),
    known: readonly Message[] | null = [...stored],
    isRetry = false,
  ) =>
    create({
      draft: message,
      isRetry,
      known: known ?? undefined,
      reload,
      isSame: (entry) => entry.text === message.text && entry.photo === message.photo,
      send: deliver,
    }).then(
      ({ id }) => id,
      () => 'failed',
    );
  return { stored, store, reload, send };
}

test('an entry whose response was lost is found, and one that never arrived is not', async () => {
  const { store, send } = conversation({ id: '1', text: 'Hello' });
  const hello = { text: 'Hello' };
  expect(await send(hello, lost)).toBe('failed');
  expect(await send(hello, () => store(hello).then(lost))).toBe('2');
  expect(await send(hello, () => store(hello).then(incomplete))).toBe('3');
});

test('before a list has loaded, an entry is created only once the list can confirm it', async () => {
  const { stored, store, send, reload } = conversation({ id: '1', text: 'Hello' });
  const hello = { text: 'Hello' };
  const deliver = jest.fn(() => store(hello).then(lost));
  reload.mockImplementationOnce(lost);
  expect(await send(hello, deliver, null)).toBe('failed');
  expect(deliver).not.toHaveBeenCalled();
  expect(await send(hello, deliver, null, true)).toBe('2');
  expect(await send(hello, lost, null)).toBe('failed');
  expect(stored).toHaveLength(2);
});

test('a retry sends nothing if the entry turns out to be stored', async () => {
  const { stored, store, send, reload } = conversation();
  const hello = { text: 'Hello' };
  reload.mockImplementationOnce(lost);
  expect(await send(hello, () => store(hello).then(lost), [])).toBe('failed');
  expect(await send(hello, undefined, [])).toBe('1');
  expect(await send(hello)).toBe('2');
  expect(stored).toHaveLength(2);
});

test.each([
  ['who sees it in the list and enters it again wants both', false, '2'],
  ['who sends the failed draft again wants one', true, '1'],
])('after a lost entry has appeared in the list, %s', async (_, isRetry, id) => {
  const { store, send, reload } = conversation();
  const hello = { text: 'Hello' };
  reload.mockImplementationOnce(lost);
  expect(await send(hello, () => store(hello).then(lost))).toBe('failed');
  expect(await send(hello, undefined, undefined, isRetry)).toBe(id);
});

test('an equal entry that is sent at the same time is not taken for the lost one', async () => {
  const { store, send } = conversation();
  const hello = { text: 'Hello' };
  let respond = () => {};
  const slow = send(hello, async () => {
    const entry = await store(hello);
    await new Promise<void>((resolve) => (respond = resolve));
    return entry;
  });
  const failing = send(hello, lost);
  await new Promise((resolve) => setTimeout(resolve));
  respond();
  expect(await Promise.all([slow, failing])).toEqual(['1', 'failed']);
});

test('a change counts as made if the server has it, whatever its response was', async () => {
  const refused = () => accepted(Promise.resolve({ data: { removeFromCircle: false } }));
  const isDone = async () => true;
  await expect(changeOnce(refused, isDone)).resolves.toBeUndefined();
  await expect(changeOnce(lost, isDone)).resolves.toBeUndefined();
  await expect(changeOnce(refused, async () => false)).rejects.toThrow('refused');
  await expect(changeOnce(refused, lost)).rejects.toThrow('refused');

  // The entry may be on a page that hasn't been loaded.
  const firstPage = { edges: [{ node: { id: '2' } }], pageInfo: { hasNextPage: true } };
  await expect(changeOnce(refused, async () => lacks(firstPage, '1'))).rejects.toThrow('refused');
});

test("a write whose user signs out during the check fails as theirs, and not as the next user's lost connection", async () => {
  const signedOut = () => Promise.reject(new SessionEndedError());
  const creation = { draft: 'Hello', known: [], reload: signedOut, isSame: () => true, send: lost };
  await expect(entryCreator()(creation)).rejects.toThrow(SessionEndedError);
  await expect(changeOnce(lost, signedOut)).rejects.toThrow(SessionEndedError);
});

test('two optimistic entries of the same moment have different ids', () => {
  expect(optimisticId()).not.toBe(optimisticId());
});
