import {
  useDeletePrivatePostSharedUiMutation,
  useEditPrivatePostSharedUiMutation,
} from '../queries/privateMessages.generated';
import { showMessageFailure } from '../sending/showMessageFailure';

// Both functions resolve with whether the change was stored. They alert the user to a failure.

export function useEditPrivateMessage() {
  const [edit] = useEditPrivatePostSharedUiMutation();
  function editPrivateMessage(newMessage: string, { id }: { id: string }) {
    const post = {
      __typename: 'ActivePost',
      id,
      message: newMessage,
      lastModifiedAt: new Date().toISOString(),
    } as const;
    return edit({
      variables: { input: { id, newMessage } },
      optimisticResponse: { updatePostMessage: { __typename: 'UpdatePostPayload', post } },
    }).then(() => true, showMessageFailure('edit'));
  }
  return { editPrivateMessage };
}

export function useDeletePrivateMessage() {
  const [remove] = useDeletePrivatePostSharedUiMutation();
  function deletePrivateMessage({ id }: { id: string }) {
    const post = { __typename: 'DeletedPost', id, deletedAt: new Date().toISOString() } as const;
    return remove({
      variables: { input: { id } },
      optimisticResponse: { deletePost: { __typename: 'DeletePostPayload', post } },
    }).then(() => true, showMessageFailure('delete'));
  }
  return { deletePrivateMessage };
}
