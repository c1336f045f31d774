/*
 * Checks that ownership is right even for a listener that hears of a sign-in before `requestOwner`
 * does.
 */
import { authSignIn, authSignOut, store, userIdObservable$ } from '@/core/store';

test('work that starts on sign-in belongs to that user, even if this module has subscribed to the store later', async () => {
  const started: Promise<string>[] = [];
  // Ada's work is still pending when she signs out, so it rejects; Ben's resolves.
  userIdObservable$.subscribe((userId) => started.push(whileSignedIn(async () => userId)));
  const { whileSignedIn } = await import('./requestOwner');
  store.dispatch(authSignIn({ userId: 'ada' }));
  store.dispatch(authSignOut());
  store.dispatch(authSignIn({ userId: 'ben' }));
  await expect(started[0]).rejects.toThrow();
  expect(await started[1]).toBe('ben');
});
