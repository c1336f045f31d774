/*
 * Renders the button that opens the action picker for one post. Hooks supply the Apollo client and
 * router here because the picker runs outside React; the button is disabled while the post is
 * optimistic.
 */
import { useApolloClient } from '@apollo/client/react';
import { useSocialRouter } from '@/circles';
import { isOptimistic } from '@/graphql/writes';
import { handleSocialError } from '../../sending/handleSocialError';
import { MoreActionsButton } from './MoreActionsButton';
import { type ActionsTarget, showPostActions } from './showPostActions';

export function PostActions(target: ActionsTarget) {
  const client = useApolloClient();
  const socialRouter = useSocialRouter();
  return (
    <MoreActionsButton
      disabled={isOptimistic(target.post)}
      onPress={() => showPostActions({ ...target, client, socialRouter, onError: handleSocialError })}
    />
  );
}
