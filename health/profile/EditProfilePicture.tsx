/*
 * Shows the avatar being edited, opens it full screen when pressed, and lets the user pick a
 * replacement. A picked image isn't stored here: it goes to `onChange` and returns through the
 * `picture` prop, so the preview follows the form and not the saved user.
 */
import { StyleSheet, View } from 'react-native';
import { SmallIconButton, TouchableOpacityDebounced } from '@/common/buttons';
import { ControlImages } from '@/common/images';
import { useScreenNavigation } from '@/common/navigation';
import { AvatarImageLocation, UserAvatar } from '@/common/people';
import { AppColors, shadow } from '@/common/theme';
import { t } from '@/core/i18n';
import { zoomableFullscreenImageRoute } from '../routes';
import { ImagePickerSheet } from './ImagePickerSheet';
import type { EditedUser, ProfileForm } from './profileForm';

/**
 * Exported so that the loading placeholder takes up the same space.
 */
export const avatarSize = 120;

type Props = {
  user: EditedUser;
  picture: string;
  isEditable: boolean;
  isSaving: boolean;
  /**
   * `Required` makes callers receive both values, even where the form type leaves one optional.
   */
  onChange: (picture: Required<Pick<ProfileForm, 'picture' | 'base64Image'>>) => void;
};

/** Opens the picture full screen, and has a button that replaces it. */
export function EditProfilePicture({ user, picture, isEditable, isSaving, onChange }: Props) {
  const navigation = useScreenNavigation();

  // Opens the picture as currently edited, which may be one that hasn't been saved yet. The route
  // helper returns the arguments of `push` as a list, hence the spread.
  function showFullScreen() {
    const authorName = user.profile.displayName ?? undefined;
    navigation.push(...zoomableFullscreenImageRoute({ authorName, source: { uri: picture } }));
  }

  // Asks for a 400 by 400 image with its data. If the sheet delivers no data, an empty string is
  // passed on, so the field is still overwritten.
  const pickPicture = () =>
    ImagePickerSheet.open({ size: { width: 400, height: 400 }, withBase64: true }, ({ url, base64 = '' }) =>
      onChange({ picture: url, base64Image: base64 }),
    );

  // Without a picture there is nothing to enlarge, so the avatar is disabled. The camera button is
  // its sibling and not its child, which keeps the two presses apart.
  return (
    <View>
      <TouchableOpacityDebounced
        accessibilityRole="button"
        accessibilityLabel={t('Show zoomable profile image')}
        testID="show-fullscreen-profile-picture"
        disabled={!picture}
        onPress={showFullScreen}
        style={styles.avatar}
      >
        <UserAvatar user={user} imageUri={picture} imageLocation={AvatarImageLocation.Profile} size={avatarSize} />
      </TouchableOpacityDebounced>
      {isEditable && (
        <SmallIconButton
          accessibilityLabel={t('Edit Profile Picture')}
          icon={ControlImages.buttons.cameraFilled}
          size={40}
          disabled={isSaving}
          onPress={pickPicture}
          style={styles.camera}
        />
      )}
    </View>
  );
}

/**
 * Half the size as radius makes circles: 60 for the avatar of 120, and 20 for the button of 40.
 * The negative offsets let the button stick out of the corner by 4.
 */
const styles = StyleSheet.create({
  avatar: { borderRadius: avatarSize / 2 },
  camera: {
    ...shadow(3, AppColors.pillar.editHistoryShadow, 1, 4),
    position: 'absolute',
    end: -4,
    bottom: -4,
    borderRadius: 20,
    backgroundColor: AppColors.white,
  },
});
