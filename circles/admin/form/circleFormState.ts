import { getAuthUserId } from '@/core/store';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';
import { type Bitmap, isBitmap } from '@/platform/media/bitmap';
import { circleBackgroundImages } from '../../model/circleBackgroundImages';
import type { ForumSettingValues } from '../../model/forumSettings';
import { forumSettingsToValues, settingsValuesToInput } from '../../model/forumSettingsConversion';
import { circleRestrictionsToValues, type RestrictionValues } from '../../model/restrictions';
import type { CircleToEditQuery } from './circleToEdit.generated';
import { DESCRIPTION_MAX_LENGTH, NAME_MAX_LENGTH } from './textLimits';

export type CircleToEdit = NonNullable<CircleToEditQuery['circle']>;

export type CircleFormState = {
  name: string;
  isPublic: boolean;
  description: string;
  /** A photo, on the device or the server, or a built-in background. */
  image: { uri: string } | Bitmap;
  topicFocus: CircleTopicFocus[] | null;
  subscriptionFeeCents: number;
  restrictions: RestrictionValues;
  /** Also holds the circle's language and location. */
  forumSettings: ForumSettingValues;
};

/** What the form starts from: the values of `circle`, or those of a new one. */
export const createFormState = (circle?: CircleToEdit): CircleFormState => ({
  name: circle?.name ?? '',
  isPublic: circle?.type !== 'private',
  description: circle?.description ?? '',
  image: circle?.image ? { uri: circle.image } : circleBackgroundImages(getAuthUserId()),
  topicFocus: circle ? circle.topicFocus : [],
  subscriptionFeeCents: circle?.subscription?.fee ?? 0,
  restrictions: circleRestrictionsToValues(circle?.restrictions ?? undefined),
  forumSettings: forumSettingsToValues(circle?.forumSettings, circle),
});

/**
 * The local URL of a photo that the user has picked in the form. Undefined if the image is the circle's own: after an
 * earlier upload, the cached circle has a local URL too.
 */
export const newPhoto = ({ image }: Pick<CircleFormState, 'image'>, circle?: CircleToEdit) =>
  isBitmap(image) || image.uri === circle?.image ? undefined : image.uri;

const settingsKey = (values: ForumSettingValues) =>
  JSON.stringify([settingsValuesToInput(values), values.preferredLanguage, values.geographicalArea]);

/** Requirements, privacy and fee can't change after the creation. */
export const isUpdated = (state: CircleFormState, circle?: CircleToEdit) =>
  !circle ||
  state.name !== circle.name ||
  state.description !== circle.description ||
  // Compared by identity, so choosing the same topics again counts as a change.
  state.topicFocus !== circle.topicFocus ||
  newPhoto(state, circle) !== undefined ||
  settingsKey(state.forumSettings) !== settingsKey(forumSettingsToValues(circle.forumSettings, circle));

const isFilled = (text: string, maxLength: number) => text.length > 0 && text.length <= maxLength;

export const isComplete = ({ name, description }: CircleFormState) =>
  isFilled(name, NAME_MAX_LENGTH) && isFilled(description, DESCRIPTION_MAX_LENGTH);
