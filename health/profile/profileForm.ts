import { validateEmail } from '@/core/validation';
import { BIO_MAX_LENGTH } from './bioLength';
import type { EditProfileUserFragment } from './profile.generated';

export type SavedProfile = NonNullable<EditProfileUserFragment['profile']>;
export type EditedUser = { userId: string; profile: SavedProfile; isInPublicCircle: boolean };

const fields = ['displayName', 'givenName', 'familyName', 'userSummary', 'picture'] as const;

export type ProfileForm = Record<(typeof fields)[number], string> & {
  /** The content of a newly picked picture, whose local URL is in `picture`. */
  base64Image?: string;
};

export const createProfileForm = (saved: Pick<SavedProfile, (typeof fields)[number]>): ProfileForm => ({
  displayName: saved.displayName ?? '',
  givenName: saved.givenName ?? '',
  familyName: saved.familyName ?? '',
  userSummary: saved.userSummary ?? '',
  picture: saved.picture ?? '',
});

export const isFormDirty = (form: ProfileForm, saved: SavedProfile) =>
  fields.some((field) => form[field] !== (saved[field] ?? ''));

export type ProfileRules = {
  /** The account signs in through a social identity provider, which owns its name and e-mail address. */
  isSocialAccount: boolean;
  /** Members of a public circle must have a picture and a bio. */
  isInPublicCircle: boolean;
};

export function isProfileValid(form: ProfileForm, { isSocialAccount, isInPublicCircle }: ProfileRules) {
  const bio = form.userSummary.trim();
  const hasName = Boolean(form.givenName.trim() && form.familyName.trim());
  const isPublic = Boolean(bio && form.picture && form.base64Image !== '');
  return (isSocialAccount || hasName) && (!isInPublicCircle || isPublic) && bio.length <= BIO_MAX_LENGTH;
}

export const isEmailValid = (email: string) => email !== '' && !validateEmail(email);

export const isProfileComplete = ({ givenName, familyName, userSummary, picture }: SavedProfile) =>
  Boolean(givenName && familyName && userSummary && picture);
