/*
 * Holds the state of the profile editor: the user as loaded, and a form with the edited values.
 * Both come from one load and are kept together, so the form can be compared with exactly the
 * profile it was created from. Edits replace the form and leave the loaded user alone. A failed
 * load is presented in a dialog and reported as a status.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { useLoaded } from '@/common/helpers';
import { KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { EditProfileScreenUserQueryDocument, EditProfileUserCirclesDocument } from './profile.generated';
import { createProfileForm, type EditedUser, isFormDirty, type ProfileForm } from './profileForm';

type EditProfile =
  | { status: 'LOADING' | 'ERROR'; isDirty: false }
  | {
      status: 'READY';
      user: EditedUser;
      profileForm: ProfileForm;
      updateProfileValue: <Field extends keyof ProfileForm>(field: Field, value: ProfileForm[Field]) => void;
      isDirty: boolean;
    };

/** Loads the signed-in user once. Later changes of the cached user don't overwrite what is being typed. */
export function useEditProfile(): EditProfile {
  const client = useApolloClient();
  const userId = getAuthUserId();
  const { change, ...loaded } = useLoaded(
    useCallback(async () => {
      const variables = { userId };
      const [{ data }, circles] = await Promise.all([
        // The user can have changed the profile on another device, and would edit an old text.
        client.query({ query: EditProfileScreenUserQueryDocument, variables, fetchPolicy: 'network-only' }),
        // Without the circles, the profile can still be edited. The client reports the failure.
        client.query({ query: EditProfileUserCirclesDocument, variables }).catch(() => undefined),
      ]);
      const profile = data?.user?.profile;
      if (!profile) throw new Error('The user has no profile');
      // If the circles couldn't be loaded, this is undefined and the user counts as being in no
      // public circle.
      const isInPublicCircle = circles?.data?.user?.circlesConnection?.edges.some(({ node }) => node.type === 'public');
      return {
        user: { userId, profile, isInPublicCircle: Boolean(isInPublicCircle) },
        profileForm: createProfileForm(profile),
      };
    }, [client, userId]),
  );

  const failure = loaded.kind === 'failed' ? loaded.error : undefined;
  // Depends on the failure, so that rendering again with the same one doesn't open another dialog.
  useEffect(() => {
    if (!failure) return;
    const title = t('Error fetching user or profile');
    void presentKWError(Object.assign(new KWError(failure), { title }));
  }, [failure]);

  if (loaded.kind !== 'ready') return { status: loaded.kind === 'loading' ? 'LOADING' : 'ERROR', isDirty: false };
  const { user, profileForm } = loaded.value;
  return {
    status: 'READY',
    user,
    profileForm,
    // Builds on the held value, not on the rendered one, so that two updates before the next
    // render are both kept.
    updateProfileValue: (field, value) =>
      change((held) => ({ ...held, profileForm: { ...held.profileForm, [field]: value } })),
    isDirty: isFormDirty(profileForm, user.profile),
  };
}
