import { useEffect, useEffectEvent } from 'react';
import { getAuthUserId } from '@/core/store';
import { PrivateMessage, type PrivateMessageProps } from './PrivateMessage';
import { useMessagingDisabledCheck } from './useMessagingDisabledCheck';

/** The conversation, unless one of the two users has switched private messages off. */
export function PrivateMessageWithDisable(props: PrivateMessageProps) {
  const { loading, isDisabled, handleMessageDisabled } = useMessagingDisabledCheck(getAuthUserId(), props.userId);
  const leave = useEffectEvent(handleMessageDisabled);
  useEffect(() => {
    if (isDisabled) leave();
  }, [isDisabled]);

  return loading || isDisabled ? null : <PrivateMessage {...props} />;
}
