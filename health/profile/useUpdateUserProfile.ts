import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { closeScreen, useScreenNavigation } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { whileSignedIn } from '@/core/session';
import { alertIfSuspectedEmailMistype } from '@/core/validation';
import { saveChangedFields } from '@/graphql/writes';
import { showAlert } from '@/platform/views/dialogs';
import {
  ProfileUserQueryDocument,
  RequestEmailChangeDocument,
  UpdateUserProfileMutationDocument,
} from './profile.generated';
import { createProfileForm, type EditedUser, type ProfileForm } from './profileForm';
import { updateUserProfilePicCache } from './updateUserProfilePicCache';
import { uploadUserProfilePic } from './uploadUserProfilePic';

type Changes = { user: EditedUser; form: ProfileForm; newEmail?: string };

const textsOf = ({ familyName, givenName, userSummary }: ProfileForm) => ({
  familyName: familyName.trim(),
  givenName: givenName.trim(),
  userSummary: userSummary.trim(),
});

/** Saves the changes one after the other. If one fails, those before it stay saved. */
async function send(client: ApolloClient, { user: { userId, profile: saved }, form, newEmail }: Changes) {
  const reload = () =>
    client.query({ query: ProfileUserQueryDocument, variables: { userId }, fetchPolicy: 'network-only' });
  await saveChangedFields({
    fields: textsOf(form),
    opened: textsOf(createProfileForm(saved)),
    send: (profile) =>
      client.mutate({ mutation: UpdateUserProfileMutationDocument, variables: { userId, userIn: { profile } } }),
    async reload() {
      const stored = (await reload()).data?.user?.profile;
      return stored ? textsOf(createProfileForm(stored)) : undefined;
    },
  });
  // Loads the new display name, and what another device has changed. The Apollo client reports a failure.
  const refetch = reload().catch(() => undefined);

  if (form.base64Image && form.picture !== (saved.picture ?? '')) {
    const { pictureCreated, pictureEdited } = Events.profile;
    void Analytics.track(saved.picture ? pictureEdited : pictureCreated);
    const downloadUrl = await uploadUserProfilePic(form.base64Image);
    // The reloaded user may still have the old picture, so wait for it before showing the new one. If another user
    // signs in during that time, `whileSignedIn` rejects: the remaining changes must not be sent as that user.
    await whileSignedIn(() => refetch);
    updateUserProfilePicCache(client, downloadUrl, userId);
  }
  if (newEmail !== undefined) await requestEmailChange(client, newEmail);
}

async function requestEmailChange(client: ApolloClient, email: string) {
  const { data } = await client.mutate({ mutation: RequestEmailChangeDocument, variables: { email } });
  const result = data?.requestEmailChange;
  // The server refuses an e-mail address with a result of another type, not with an error.
  if (result?.__typename === 'RequestEmailChangeSuccess' && result.success) return;
  throw new Error(t('Your email address could not be changed to {{email}}.', { email }));
}

const isEmailIntended = (email: string) =>
  new Promise<boolean>((resolve) => {
    void alertIfSuspectedEmailMistype(
      email,
      () => resolve(true),
      () => resolve(false),
    );
  });

const showEmailSent = (email: string) =>
  showAlert(
    t('Confirm your new email'),
    t(
      "An email has been sent to {{email}}. If it's valid you will have 1 hour to confirm. Your email will not be updated until you have confirmed the new address",
      { email },
    ),
    [{ text: t('OK'), style: 'cancel' }],
  );

/**
 * The returned function tells the user the outcome, closes the screen and resolves with whether everything was saved.
 * It leaves the screen open if the user goes back to correct the e-mail address.
 */
export function useUpdateUserProfile() {
  const client = useApolloClient();
  const navigation = useScreenNavigation();
  const route = useRoute();
  const [loading, setLoading] = useState(false);

  async function update(changes: Changes) {
    const { newEmail } = changes;
    if (newEmail !== undefined && !(await isEmailIntended(newEmail))) return false;
    setLoading(true);
    try {
      await send(client, changes);
      if (newEmail !== undefined) showEmailSent(newEmail);
      return true;
    } catch (failure) {
      await presentKWError(errors.ERROR_UPDATING_USER(failure));
      return false;
    } finally {
      setLoading(false);
      closeScreen(navigation, route);
    }
  }

  return [update, { loading }] as const;
}
