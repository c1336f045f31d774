import { useApolloClient } from '@apollo/client/react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSocialRouter } from '@/circles';
import { isOptimistic } from '@/graphql/writes';
import { handleSocialError } from '../../sending/handleSocialError';
import { MoreActionsButton } from './MoreActionsButton';
import { type ActionsTarget, showPostActions } from './showPostActions';

export function PostActions({ style, ...target }: ActionsTarget & { style?: StyleProp<ViewStyle> }) {
  const client = useApolloClient();
  const socialRouter = useSocialRouter();
  return (
    <MoreActionsButton
      disabled={isOptimistic(target.post)}
      onPress={() => showPostActions({ ...target, client, socialRouter, onError: handleSocialError })}
      style={style}
    />
  );
}
