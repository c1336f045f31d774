/*
 * Shows the conversation with the user given in the route, under that user's display name as
 * title. A check of both users' messaging setting comes first: nothing is rendered while it loads
 * or when it finds messaging disabled, and in the second case an effect runs the handler from the
 * same check.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { getNavBarHeight } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { getAuthUserId } from '@/core/store';
import { useUserSharedUiQuery } from '../queries/privateMessages.generated';
import type { PrivateMessageParams } from '../routes';
import { PrivateMessage, type PrivateMessageProps } from './PrivateMessage';
import { useMessagingDisabledCheck } from './useMessagingDisabledCheck';

export default function PrivateMessageScreen({ navigation, route }: ScreenProps<PrivateMessageParams>) {
  const userId = route.params?.userId ?? '';
  const isFocused = useIsFocused();
  const title = useUserSharedUiQuery({ variables: { userId } }).data?.user?.profile?.displayName ?? '';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // The key remounts the conversation when the route changes to another user, so no state carries
  // over. userId is spread after the route params, so its '' fallback wins over an undefined
  // param.
  return (
    <PrivateMessageWithDisable
      key={userId}
      {...route.params}
      {...{ userId, isFocused }}
      headerHeight={getNavBarHeight()}
    />
  );
}

/** The conversation, unless one of the two users has switched private messages off. */
function PrivateMessageWithDisable(props: PrivateMessageProps) {
  const { loading, isDisabled, handleMessageDisabled } = useMessagingDisabledCheck(getAuthUserId(), props.userId);
  const leave = useEffectEvent(handleMessageDisabled);
  // Depends on isDisabled alone: the handler is a new function on each render, and listing it
  // would run the effect again.
  useEffect(() => {
    if (isDisabled) leave();
  }, [isDisabled]);

  return loading || isDisabled ? null : <PrivateMessage {...props} />;
}
