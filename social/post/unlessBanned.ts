import { errors, presentCustomKWError } from '@/core/errors';

/** Resolves with whether the post was stored. A banned user is told so; any other failure rejects. */
export async function unlessBanned(send: () => Promise<unknown>) {
  try {
    await send();
    return true;
  } catch (failure) {
    if (!(failure instanceof Error && failure.message.includes('User Banned'))) throw failure;
    void presentCustomKWError(errors.USER_BANNED());
    return false;
  }
}
