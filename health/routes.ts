import type { NoParams } from '@/common/navigation';
import type { PictureSource } from '@/platform/media/picture';

export const editProfileRouteName = 'profile/edit';
export type EditProfileParams = {
  /** A circle can require the user to add a profile picture and a summary first. */
  requestPictureAndSummary?: boolean;
  /** Called after a successful save. */
  onCompleteUpdate?: () => void;

  // The form sets these for its header.
  isDirty?: boolean;
  saveEnabled?: boolean;
  saveInProgress?: boolean;
  /** Resolves when the screen has closed or the user has gone back to the form, with whether the profile was saved. */
  savePressed?: () => Promise<boolean> | undefined;
  picture?: string;
  userSummary?: string;
};
export const editProfileRoute = (params: EditProfileParams = {}) => [editProfileRouteName, params] as const;

export const profileImageRouteName = 'user/profile/image';
export type ProfileImageParams = { source?: PictureSource; authorName?: string; closePressed?: () => void };
export const zoomableFullscreenImageRoute = (params: ProfileImageParams) => [profileImageRouteName, params] as const;

export const messagingPreferenceRouteName = 'messagingPreference';

type HealthRoutes = {
  [messagingPreferenceRouteName]: NoParams;
  [editProfileRouteName]: EditProfileParams;
  [profileImageRouteName]: ProfileImageParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends HealthRoutes {}
  }
}
