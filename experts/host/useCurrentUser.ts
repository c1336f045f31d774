import { getAuthUserId } from '@/core/store';
import { useUserQueryQuery } from '@/graphql/mainApiDocuments.generated';

/** The signed-in user's record, or undefined until it has loaded. While it loads again, this is the previous one. */
export function useCurrentUser() {
  const userId = getAuthUserId();
  const { data, previousData } = useUserQueryQuery({ variables: { userId }, skip: !userId });
  const user = (data ?? previousData)?.user;
  return user?.userId === userId ? user : undefined;
}

export default useCurrentUser;
