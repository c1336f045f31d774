/*
 * Provides the hooks that edit and delete a private message. Each wraps its mutation in a send
 * function and hands it, with the Apollo client and the message id, to a shared helper, then turns
 * the outcome into a result for the caller.
 */
import {
  useDeletePrivatePostSharedUiMutation,
  useEditPrivatePostSharedUiMutation,
} from '../queries/privateMessages.generated';
import { deletePost, editPost } from '../sending/changePost';
import { showMessageFailure } from '../sending/showMessageFailure';

// Both functions resolve with whether the change was stored. They alert the user to a failure.

export function useEditPrivateMessage() {
  const [edit, { client }] = useEditPrivatePostSharedUiMutation();
  function editPrivateMessage(newMessage: string, { id }: { id: string }) {
    const send = () => edit({ variables: { input: { id, newMessage } } });
    // send is passed uncalled, so the request starts only when editPost calls it.
    // showMessageFailure('edit') runs at once and returns the rejection handler.
    return editPost(client, id, newMessage, send).then(() => true, showMessageFailure('edit'));
  }
  return { editPrivateMessage };
}

export function useDeletePrivateMessage() {
  const [remove, { client }] = useDeletePrivatePostSharedUiMutation();
  function deletePrivateMessage({ id }: { id: string }) {
    // Stands in for the server's answer until it arrives, so deletedAt comes from the device's
    // clock for that time.
    const post = { __typename: 'DeletedPost', id, deletedAt: new Date().toISOString() } as const;
    const send = () =>
      remove({
        variables: { input: { id } },
        optimisticResponse: { deletePost: { __typename: 'DeletePostPayload', post } },
      });
    return deletePost(client, id, send).then(() => true, showMessageFailure('delete'));
  }
  return { deletePrivateMessage };
}
