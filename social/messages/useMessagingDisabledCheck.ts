import { jumpToAction, useScreenNavigation } from '@/common/navigation';
import { t } from '@/core/i18n';
import { messagingPreferenceRouteName } from '@/health/routes';
import { showAlert } from '@/platform/views/dialogs';
import { useIsFeatureDisabledForUsersQuery } from '../queries/privateMessages.generated';

/**
 * Checks whether either user has switched private messages off. If the check fails, the user can write, and the server
 * may refuse the message.
 */
export function useMessagingDisabledCheck(currentUserId: string, otherUserId: string) {
  const navigation = useScreenNavigation();
  const { data, loading } = useIsFeatureDisabledForUsersQuery({
    variables: { users: [currentUserId, otherUserId], feature: 'PrivateMessages' },
    fetchPolicy: 'no-cache',
  });
  const disabledFor = data?.isFeatureDisabledForUsers ?? [];

  const openSettings = () =>
    navigation.dispatch(jumpToAction('Profile', { screen: messagingPreferenceRouteName, initial: false }));

  /** Tells the user who has switched messages off, and leaves the screen. */
  function handleMessageDisabled() {
    if (disabledFor.includes(currentUserId)) {
      showAlert(
        t('messaging-disabled-for-current-user-title', {
          defaultValue: 'You cannot send messages because you have disabled the feature.',
        }),
        t('messaging-disabled-for-current-user-message', { defaultValue: 'You can re-enable it in settings.' }),
        [
          { text: t('settings', { defaultValue: 'Settings' }), onPress: openSettings },
          { text: t('ok', { defaultValue: 'OK' }), style: 'cancel' },
        ],
      );
    } else {
      showAlert(
        t('messaging-disabled-for-other-user-title', { defaultValue: 'Sorry, this user has messaging disabled.' }),
      );
    }
    navigation.goBack();
  }

  return { loading, isDisabled: disabledFor.length > 0, handleMessageDisabled };
}
