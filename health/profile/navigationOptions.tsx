/*
 * Builds the header of the profile editor, whose buttons communicate with the screen through the
 * route params. The params tell whether saving is possible or in progress, and carry the
 * `savePressed` function that does the saving. Without params, Save is disabled and Cancel is
 * enabled. Both buttons are disabled during a save, so it can't be started twice or abandoned
 * halfway.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import type { EditProfileParams } from '../routes';
import { cancelEditing } from './cancelEditing';

export function navigationOptions(props: ScreenProps<EditProfileParams>): StackNavigationOptions {
  const { saveEnabled = false, saveInProgress = false } = props.route.params ?? {};
  return {
    ...defaultHeaderOptions,
    headerShown: true,
    title: t('Edit My Profile'),
    headerLeft: () => (
      <HeaderButtons>
        <Item
          type="cancel"
          testID="header-edit-profile-cancel"
          disabled={saveInProgress}
          onPress={() => cancelEditing(props)}
        />
      </HeaderButtons>
    ),
    headerRight: () => (
      <HeaderButtons>
        <Item
          type="save"
          testID="header-edit-profile-save"
          disabled={!saveEnabled || saveInProgress}
          onPress={() => save(props.route.params)}
        />
      </HeaderButtons>
    ),
  };
}

/**
 * If a picture and bio are requested but one is missing or blank, the user is asked first and
 * nothing is saved yet. Otherwise `onCompleteUpdate` runs after `savePressed` has resolved with a
 * truthy value, so a failed save doesn't trigger it.
 */
async function save(params: Partial<EditProfileParams> = {}) {
  const { requestPictureAndSummary, picture, userSummary, savePressed, onCompleteUpdate } = params;
  if (requestPictureAndSummary && !(picture && userSummary?.trim())) return askForPictureAndSummary(params);
  if (await savePressed?.()) onCompleteUpdate?.();
}

const askForPictureAndSummary = ({ savePressed }: Partial<EditProfileParams>) =>
  showAlert(
    t('almost-there-title', { defaultValue: 'Almost there' }),
    t('Improve your social profile by adding a personal photo and sharing a little about yourself!'),
    [
      // Saves without calling `onCompleteUpdate`, because the profile still lacks what is required for that.
      { text: t('not-now-action-button', { defaultValue: 'Not now' }), onPress: () => void savePressed?.() },
      { text: t('update-action-button', { defaultValue: 'Update' }), style: 'default', isPreferred: true },
    ],
    { cancelable: true },
  );
