/*
 * Renders the ellipsis button that opens the action menu of a post. The press handler passes the
 * target on to showPostActions, together with the Apollo client, the social router and the handler
 * for errors.
 */
import { useApolloClient } from '@apollo/client/react';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSocialRouter } from '@/circles';
import { Touchable } from '@/common/buttons/Touchable';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { handleSocialError } from '../composer/handleSocialError';
import { type ActionsTarget, showPostActions } from './showPostActions';

/**
 * Everything except style describes the target and is forwarded untouched. The client and router
 * are read during render because hooks can't be called inside the press handler.
 */
export function PostActions({ style, ...target }: ActionsTarget & { style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const socialRouter = useSocialRouter();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: 'UyLpjM', defaultMessage: 'Show more actions' })}
      hitSlop={{ top: 10, left: 10, right: 10, bottom: 15 }}
      onPress={() => showPostActions({ ...target, client, socialRouter, onError: handleSocialError })}
      style={style}
    >
      <Ellipsis size={22} color={AppColors.borderGray} />
    </Touchable>
  );
}
