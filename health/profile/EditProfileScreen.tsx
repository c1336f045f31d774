/*
 * Connects the profile being edited to the form, and turns the device's back button into a cancel
 * of the editing while the screen has focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { getAuthUserId } from '@/core/store';
import { onBackButton } from '@/platform/device/backButton';
import type { EditProfileParams } from '../routes';
import { cancelEditing } from './cancelEditing';
import { EditProfileForm } from './EditProfileForm';
import { useEditProfile } from './useEditProfile';

export default function EditProfileScreen(props: ScreenProps<EditProfileParams>) {
  // The screen can be opened without parameters, and then no picture or bio is requested.
  const { requestPictureAndSummary = false } = props.route.params ?? {};
  const profile = useEditProfile();

  // The stable callback lets the focus effect stay registered across renders.
  const cancel = useStableCallback(() => cancelEditing(props));
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          cancel();
          // Marks the press as handled, so the default back navigation doesn't happen as well.
          return true;
        }),
      [cancel],
    ),
  );

  // Any status other than READY shows the placeholder, and the user's data is read just after this
  // check.
  if (profile.status !== 'READY') return <EditProfileForm.Loading userId={getAuthUserId()} />;
  return (
    <EditProfileForm
      user={profile.user}
      form={profile.profileForm}
      onChange={profile.updateProfileValue}
      isDirty={profile.isDirty}
      requireImageAndBio={requestPictureAndSummary}
    />
  );
}
