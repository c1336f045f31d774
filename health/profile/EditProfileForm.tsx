/*
 * Shows the editable profile, decides which fields the user may change and whether the result may
 * be saved, and offers a placeholder of the same shape for the time before the profile is there.
 * Edits of the name, bio and picture go up through `onChange` and come back in `form`, whereas the
 * email address is kept in local state. Saving isn't started from a button in here: the form
 * publishes its state and a save callback as route parameters. The saved profile stays available
 * beside the edits, for detecting a new address and for deciding on the note about public circles.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { CharacterCounter, ValidatedTextInput, type ValidatedTextInputHandle } from '@/common/inputs';
import { LoadingText } from '@/common/loading';
import { useScreenNavigation } from '@/common/navigation';
import { UserAvatar } from '@/common/people';
import { AppColors, fontWeights, Margin, P1 } from '@/common/theme';
import { App, currentApp } from '@/core/config';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { isFacebookUser, isSocialUser } from '@/core/session';
import { validateEmail } from '@/core/validation';
import type { EditProfileParams } from '../routes';
import { BIO_MAX_LENGTH } from './bioLength';
import { EditProfileLayout } from './EditProfileLayout';
import { avatarSize, EditProfilePicture } from './EditProfilePicture';
import { type EditedUser, isEmailValid, isProfileComplete, isProfileValid, type ProfileForm } from './profileForm';
import { useUpdateUserProfile } from './useUpdateUserProfile';

/**
 * `user` holds the profile as saved and `form` the values being edited. `isDirty` doesn't know
 * about the email address, which this component tracks itself.
 */
type Props = {
  user: EditedUser;
  form: ProfileForm;
  /**
   * The type parameter ties the value to its field, so a value of another field's type doesn't
   * compile.
   */
  onChange: <Field extends keyof ProfileForm>(field: Field, value: ProfileForm[Field]) => void;
  isDirty: boolean;
  /** Whether the user is about to enter a public circle, which requires a picture and a bio. */
  requireImageAndBio: boolean;
};

function Form({ user, form, onChange, isDirty, requireImageAndBio }: Props) {
  const { userId, profile: saved, isInPublicCircle } = user;
  const navigation = useScreenNavigation<EditProfileParams>();
  const { facebookEditProfile, changeEmailFlow } = useFeatures('facebookEditProfile', 'changeEmailFlow');
  // A missing address becomes an empty string here and in `isNewEmail`, so leaving the field empty
  // doesn't count as a change.
  const [email, setEmail] = useState(saved.email ?? '');
  const [isEditingBio, setIsEditingBio] = useState(false);
  // The two refs let the keyboard's submit key move from the first name to the last name and on to
  // the bio, skipping the email field.
  const familyName = useRef<ValidatedTextInputHandle>(null);
  const bio = useRef<ValidatedTextInputHandle>(null);
  const [update, { loading: isSaving }] = useUpdateUserProfile();

  // Returning an empty array from `flatMap` drops identities without a provider name. Without any
  // identities list the result is undefined.
  const providers = saved.identities?.flatMap(({ providerName }) => providerName ?? []);
  const rules = { isSocialAccount: isSocialUser(userId, providers), isInPublicCircle };
  // Facebook users can edit their name and picture just when the feature is on; for other users
  // the feature makes no difference.
  const isNameEditable = Boolean(facebookEditProfile) || !isFacebookUser(userId, providers);
  // A changed address needs both the feature and an account that isn't social.
  const isEmailEditable = Boolean(changeEmailFlow) && !rules.isSocialAccount;

  const isNewEmail = (text: string) => text !== (saved.email ?? '');
  const isEmailChanged = isNewEmail(email);
  // Saving needs a change, valid fields and no save in progress. For example, an untouched form
  // with a new, valid address can be saved, because `isEmailChanged` stands in for `isDirty`. With
  // an invalid new address it can't, even if the name was changed too.
  const saveEnabled =
    !isSaving &&
    (isDirty || isEmailChanged) &&
    isProfileValid(form, rules) &&
    // The account may have an address that the app would refuse as a new one.
    (!isEmailChanged || isEmailValid(email));
  // Checks `saveEnabled` again when called, and gives false without calling `update` if saving
  // isn't possible. The address is passed on just when it differs from the saved one.
  const savePressed = useStableCallback(async () =>
    saveEnabled ? update({ user, form, newEmail: isEmailChanged ? email : undefined }) : false,
  );

  const { picture, userSummary } = form;
  // Hands the current state to whatever reads the route's parameters. The dependency list is
  // essential: setting parameters renders the screen again, so an effect without it would keep
  // triggering itself.
  useEffect(() => {
    navigation.setParams({ isDirty, saveEnabled, saveInProgress: isSaving, savePressed, picture, userSummary });
  }, [navigation, isDirty, saveEnabled, isSaving, savePressed, picture, userSummary]);

  const labels = fieldLabels();
  // Shared by both name fields. `submitBehavior: 'submit'` keeps the field from losing focus on
  // submit, so the keyboard stays up while `onSubmitEditing` moves to the next field.
  const nameProps = {
    ...asTyped,
    editable: isNameEditable && !isSaving,
    style: isNameEditable ? styles.editable : styles.fixed,
    returnKeyType: 'next',
    submitBehavior: 'submit',
  } as const;
  // The note about public circles looks at the saved profile and not at the edits, so it doesn't
  // vanish while the user is still filling in what is missing. The email field accepts the saved
  // address unchecked and validates a different one. The counter measures the trimmed bio, so
  // surrounding spaces don't use up the limit.
  return (
    <EditProfileLayout
      picture={
        <EditProfilePicture
          user={user}
          picture={picture}
          isEditable={isNameEditable}
          isSaving={isSaving}
          onChange={(picked) => {
            // Both fields change together, so that the image data of an earlier pick can't remain
            // beside a newer picture.
            onChange('picture', picked.picture);
            onChange('base64Image', picked.base64Image);
          }}
        />
      }
      username={!rules.isSocialAccount && <Text style={styles.username}>{userId}</Text>}
      isSaving={isSaving}
    >
      {(isInPublicCircle || requireImageAndBio) && !isProfileComplete(saved) && <PublicCircleNote />}
      <ValidatedTextInput
        {...nameProps}
        label={labels.givenName}
        testID="first-name-input"
        value={form.givenName}
        onChangeText={(text) => onChange('givenName', text)}
        validate={required(labels.givenName)}
        onSubmitEditing={() => familyName.current?.focus()}
      />
      <ValidatedTextInput
        {...nameProps}
        ref={familyName}
        label={labels.familyName}
        testID="last-name-input"
        value={form.familyName}
        onChangeText={(text) => onChange('familyName', text)}
        validate={required(labels.familyName)}
        onSubmitEditing={() => bio.current?.focus()}
      />
      <ValidatedTextInput
        {...asTyped}
        label={labels.email}
        testID={labels.email}
        value={email}
        onChangeText={setEmail}
        trimmed
        validate={(text) => (isNewEmail(text) ? (required(labels.email)(text) ?? validateEmail(text)) : null)}
        editable={isEmailEditable && !isSaving}
        autoCapitalize="none"
        keyboardType="email-address"
        style={rules.isSocialAccount ? styles.fixed : styles.editable}
      />
      <View>
        <ValidatedTextInput
          {...asTyped}
          ref={bio}
          label={labels.userSummary}
          testID="bio-input"
          value={userSummary}
          onChangeText={(text) => onChange('userSummary', text)}
          validate={(text) => (isInPublicCircle && !text.trim() ? { title: missingBio() } : null)}
          editable={!isSaving}
          autoCapitalize="sentences"
          placeholder={bioPlaceholder()}
          multiline
          numberOfLines={5}
          style={styles.bio}
          onFocus={() => setIsEditingBio(true)}
          onBlur={() => setIsEditingBio(false)}
        />
        <CharacterCounter
          stringValue={userSummary.trim()}
          characterLimit={BIO_MAX_LENGTH}
          isEditing={isEditingBio}
          style={styles.counter}
        />
      </View>
    </EditProfileLayout>
  );
}

/**
 * Has just the user id to go by, so the social check runs without the providers that `Form`
 * passes. The fields are disabled and empty but keep their labels and the height of the bio, so
 * the page barely moves when the real form replaces them.
 */
const Loading = ({ userId }: { userId: string }) => (
  <EditProfileLayout
    picture={<UserAvatar.Loading size={avatarSize} style={styles.placeholder} />}
    username={
      !isSocialUser(userId) && (
        <View accessible accessibilityLabel={t('Loading username')}>
          <LoadingText loading loadingStyle={styles.loadingUsername} style={styles.username} />
        </View>
      )
    }
  >
    {Object.entries(fieldLabels()).map(([field, label]) => (
      <ValidatedTextInput key={field} label={label} editable={false} style={field === 'userSummary' && styles.bio} />
    ))}
  </EditProfileLayout>
);

/**
 * Attaches the placeholder as `EditProfileForm.Loading`. The explicit display name is needed
 * because the function itself is called `Form`.
 */
export const EditProfileForm = Object.assign(Form, { displayName: 'EditProfileForm', Loading });

const PublicCircleNote = () => (
  <View style={styles.note}>
    <TriangleAlert size={24} color={AppColors.ovraOrange} />
    <P1 style={styles.noteText}>
      {t(
        'A complete profile, including a short personal description (BIO) and profile image, is required when you create or belong to a Public Circle. If you do not wish to provide a profile image or bio, go to the leaderboard on the Home Screen and leave all Public Circles.',
      )}
    </P1>
  </View>
);

/**
 * A function, so the labels are translated at each render instead of once at import. `Loading`
 * draws its fields in the order of these keys and recognises the bio by `userSummary`, so a
 * reordered or renamed key changes the placeholder too.
 */
const fieldLabels = () => ({
  givenName: t('First Name'),
  familyName: t('Last Name'),
  email: t('Email Address'),
  userSummary: t('Bio'),
});

/**
 * Takes the label first and returns the validator for that field. Text of spaces alone counts as
 * missing: '  ' gives an error title, 'Ann' gives null.
 */
const required = (inputLabel: string) => (text: string) =>
  text.trim() ? null : { title: t('Missing {{inputLabel}}', { inputLabel }) };

const missingBio = () => t('Please provide a short bio');

const bioPlaceholder = () =>
  currentApp() === App.Tarvel
    ? t("Share your health story, what brought you to intermittent fasting, and how it's working for you.")
    : t("Share your health story, what brought you to Solvane, and how it's working for you.");

/**
 * Spread before a field's own props, so that these can override it: the email field sets
 * `autoCapitalize` to 'none' and the bio to 'sentences'.
 */
const asTyped = { autoCorrect: false, spellCheck: false, autoCapitalize: 'words' } as const;

/**
 * `textAlignVertical` matters on Android, where the text of a tall multiline input would otherwise
 * not start at the top.
 */
const styles = StyleSheet.create({
  username: { ...fontWeights.regular, fontSize: 20, lineHeight: 26, color: AppColors.text.dark },
  placeholder: { backgroundColor: AppColors.white },
  loadingUsername: { width: 100, marginVertical: 0, backgroundColor: AppColors.white },
  editable: { color: AppColors.text.dark },
  fixed: { color: AppColors.text.light },
  bio: { height: 150, paddingVertical: Margin.half, textAlignVertical: 'top' },
  counter: { alignSelf: 'flex-end' },
  note: { flexDirection: 'row', gap: Margin.medium },
  noteText: { flex: 1 },
});
